import { isValidElement, useRef, useState } from "react";
import { type GestureResponderEvent, Platform, View, type ViewStyle } from "react-native";
import { Defs, ForeignObject, G, Image, type ImageProps, Mask, Path, Rect, Svg } from "react-native-svg";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { type Point, ScratchedCells } from "./ScratchedCells";

interface ScratchSurfaceProps {
  cover: ImageValue;
  side: number;
  brush: number;
  /** What a screen reader says. Its double tap takes the whole cover off. */
  name?: string;
  /** Hears after each move how much is gone, in percent. */
  onScratch: (percent: number) => void;
}

const MASK = "scratched";

/** Or a browser would take the strokes for scrolling, or for selecting. */
const takesStrokes = Platform.select({ web: { touchAction: "none", userSelect: "none" } as ViewStyle });

/** A cover that a finger wipes away: it is drawn under a mask of the strokes. */
export function ScratchSurface({ cover, side, brush, name, onScratch }: ScratchSurfaceProps) {
  const [cells] = useState(() => new ScratchedCells(side, brush));
  const [strokes, setStrokes] = useState("M0 0");
  const [isGone, setGone] = useState(false);
  /** In the window: a finger that has left the surface is reported by what lies under it. */
  const corner = useRef<Point>({ x: 0, y: 0 });
  const last = useRef<Point>({ x: 0, y: 0 });

  const begin = ({ nativeEvent: { pageX, pageY, locationX, locationY } }: GestureResponderEvent) => {
    corner.current = { x: pageX - locationX, y: pageY - locationY };
    last.current = { x: Math.round(locationX), y: Math.round(locationY) };
    const { x, y } = last.current;
    setStrokes((drawn) => `${drawn}M${x} ${y}`);
    // Android: nothing around it may take the stroke over.
    return true;
  };
  const move = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const point = { x: Math.round(pageX - corner.current.x), y: Math.round(pageY - corner.current.y) };
    cells.stroke(last.current, point);
    last.current = point;
    setStrokes((drawn) => `${drawn}L${point.x} ${point.y}`);
    onScratch(cells.percent());
  };
  const takeOff = () => {
    setGone(true);
    onScratch(100);
  };

  if (isGone) return null;
  const square = { width: side, height: side };
  return (
    <View
      accessible
      role="img"
      aria-label={name}
      accessibilityActions={[{ name: "activate" }]}
      onAccessibilityAction={takeOff}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      style={[square, takesStrokes]}
    >
      <View pointerEvents="none">
        <Svg {...square}>
          <Defs>
            {/* In the drawing's own units: else a phone cuts the mask to a box that it measures while drawing. */}
            <Mask id={MASK} maskUnits="userSpaceOnUse" x={0} y={0} {...square}>
              <Rect {...square} fill="white" />
              <Path
                d={strokes}
                fill="none"
                stroke="black"
                strokeWidth={brush}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Mask>
          </Defs>
          <G mask={`url(#${MASK})`}>
            {/* Hides the prize until the cover's picture has loaded. */}
            <Rect {...square} fill="#B5B5B5" />
            {isValidElement(cover) ? (
              <ForeignObject {...square}>
                <View style={square}>{cover}</View>
              </ForeignObject>
            ) : (
              <Image {...square} href={cover as ImageProps["href"]} preserveAspectRatio="xMidYMid slice" />
            )}
          </G>
        </Svg>
      </View>
    </View>
  );
}
