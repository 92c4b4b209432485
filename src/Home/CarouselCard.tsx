/*
 * Draws one feed card as a title, a sideways row of picture tiles and a button. The card's type
 * chooses between the view model's restaurants and its resorts, and with them the drawing and what
 * a press does: a details sheet for a restaurant, the web page for a resort. Tiles holds the look
 * that both rows share.
 */
import { Picture } from "device/picture";
import { FlatList, Pressable, Text, View } from "react-native";
import { ResortDrawing, RestaurantDrawing } from "../assets/drawings";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { largestGrowth } from "../Common/largestLetters";
import type { Place, Resort } from "../Services/records";
import { CardTypes } from "./feed";
import { CardButton, type CardProps, CardTitle } from "./NewsCard";

/** A row of restaurants or hotels that is pushed along under the thumb. */
export function CarouselCard(props: CardProps) {
  const { card, home, style } = props;
  // The lists are read from the view model, not handed in as props: a new list shows because
  // HomeView draws again, even when card, home and style are the same objects as before.
  const { restaurants, resorts } = home.state();
  return (
    <View style={style.carousel}>
      <CardTitle {...props} hasLine />
      {card.TypeId === CardTypes.RESTAURANTS ? (
        <Tiles
          {...props}
          items={restaurants}
          drawing={RestaurantDrawing}
          open={(item) => home.navigateToRestaurant(item)}
        />
      ) : (
        <Tiles
          {...props}
          items={resorts}
          drawing={ResortDrawing}
          open={(item) => home.navigateToResort(item)}
        />
      )}
      {card.Btn !== null && <CardButton {...props} />}
    </View>
  );
}

interface TilesProps<Item> extends CardProps {
  items: Item[];
  drawing: typeof RestaurantDrawing;
  open: (item: Item) => void;
}

/**
 * The longer a word in the name, the less its letters may grow: 10 letters on a width of 104 give
 * 104 / 6.2, about 16.8, so size 12 may become 1.4 times larger.
 */
function Tiles<Item extends Place | Resort>({ items, drawing: Drawing, open, style }: TilesProps<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={(_item, index) => String(index)}
      initialNumToRender={4}
      showsHorizontalScrollIndicator={false}
      style={style.row}
      contentContainerStyle={style.rowContent}
      renderItem={({ item }) => (
        <Pressable role="button" onPress={() => open(item)} style={style.tile}>
          <Picture source={item.ListImageUrl} style={style.tilePicture} contentFit="cover" />
          <ParkGradient style={style.tileIcon}>
            <Drawing fill="white" />
          </ParkGradient>
          <View style={style.tilePill}>
            <Text
              style={style.tileText}
              numberOfLines={3}
              maxFontSizeMultiplier={largestGrowth(item.Name?.Text, 104, 12)}
            >
              {item.Name?.Text}
            </Text>
          </View>
        </Pressable>
      )}
    />
  );
}
