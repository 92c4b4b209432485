import { Gradient } from "device/gradient";
import { Picture } from "device/picture";
import { memo, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { largestGrowth } from "../Common/largestLetters";
import type { Animal } from "../Services/records";

interface AnimalsWallProps {
  columns: Animal[][];
  openAnimal: (animal: Animal) => void;
}

const GAP = 15;
/** The wall is drawn anew each time it has moved this far. */
const STEP = 300;

/**
 * Hundreds of pictures of different heights, side by side. Only those on the screen, and a screen above and
 * below, are there at all: a list of the toolkit can do that for rows, not for such columns.
 */
export function AnimalsWall({ columns, openAnimal }: AnimalsWallProps) {
  const { height: screen } = useWindowDimensions();
  const scroll = useRef<ScrollView>(null);
  const [offset, setOffset] = useState(0);
  const placed = columns.map(place);
  const height = Math.max(...placed.map(({ height }) => height));
  const isNear = ({ top }: Placed) => top > offset - screen - STEP && top < offset + 2 * screen + STEP;
  return (
    <ScrollView
      ref={scroll}
      // Other animals were searched for: their wall begins at its top.
      onContentSizeChange={() => scroll.current?.scrollTo({ y: 0, animated: false })}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        setOffset(Math.round(nativeEvent.contentOffset.y / STEP) * STEP);
      }}
      contentContainerStyle={[styles.wall, { height: height + FREE_AROUND }]}
    >
      {placed.map(({ tiles }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: there are always three, in the same order
        <View key={column} style={styles.column}>
          {tiles.filter(isNear).map(({ animal, top }) => (
            <Tile
              key={animal.Slug}
              animal={animal}
              name={animal.Name?.Text}
              top={top}
              height={animal.Height ?? 0}
              open={openAnimal}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

interface Placed {
  animal: Animal;
  top: number;
}

/** Where each picture of a column begins, and where the column ends. */
function place(column: Animal[]) {
  let height = 0;
  const tiles = column.map((animal): Placed => {
    const top = height;
    height += (animal.Height ?? 0) + GAP;
    return { animal, top };
  });
  return { tiles, height };
}

interface TileProps {
  animal: Animal;
  /** Given by itself, since the record stays the same in another language. */
  name?: string;
  top: number;
  height: number;
  open: (animal: Animal) => void;
}

const Tile = memo(function Tile({ animal, name, top, height, open }: TileProps) {
  const { width } = useWindowDimensions();
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={() => open(animal)}
      style={[styles.tile, { top, height }]}
    >
      <Picture source={animal.ListImageUrl} style={StyleSheet.absoluteFill} contentFit="cover" />
      <Gradient colors={["#00000000", "#00000099"]} style={styles.shade} />
      <Text
        style={[styles.name, { fontFamily: AppStyleManager.current.INTER_FONT }]}
        numberOfLines={3}
        maxFontSizeMultiplier={largestGrowth(name, width / 3 - 32, styles.name.fontSize)}
      >
        {name}
      </Text>
    </Pressable>
  );
});

const ABOVE = 30;
const BELOW = 80;
const FREE_AROUND = ABOVE + BELOW;

const styles = StyleSheet.create({
  wall: { flexDirection: "row", paddingTop: ABOVE, paddingLeft: 20, paddingRight: 5 },
  column: { flex: 1 },
  tile: {
    position: "absolute",
    left: 0,
    right: GAP,
    justifyContent: "flex-end",
    borderRadius: 10,
    overflow: "hidden",
    backgroundColor: "#D9D3C4",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.18)",
  },
  shade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 40 },
  name: {
    marginHorizontal: 4,
    marginBottom: 5,
    color: "white",
    fontSize: 12,
    textAlign: "center",
    // A name of two lines reaches above the shade.
    textShadowColor: "#000000B3",
    textShadowRadius: 4,
  },
});
