/*
 * Draws up to two shadow boxes behind its content, one along the upper half and one along the
 * lower. The content reports its size on layout, the view model stores it in the state, and
 * `render` sizes the boxes from there. Until that report arrives the boxes use a starting size of
 * 100 by 100.
 */
import { ContentView, ContentViewModel } from "framework";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { EmptyViewStyle } from "./EmptyViewStyle";

interface ShadowProps {
  /** How far the upper shadow is moved. It shows only when this is given and not 0. */
  up?: number;
  upX?: number;
  /**
   * From 0 to 1; full black when left out.
   */
  opacityUp?: number;
  /** How far its edge is blurred. */
  borderup?: number;
  /**
   * Shortens the upper box by half of this value. The lower shadow has no counterpart.
   */
  minusHeightUp?: number;
  /** The same for the lower shadow. */
  down?: number;
  downX?: number;
  opacityDown?: number;
  borderdown?: number;
  /** Narrows both shadows. */
  minusWidth?: number;
  style?: StyleProp<ViewStyle>;
}

interface ShadowState {
  width: number;
  height: number;
  /**
   * Set with the first usable size; from then on later layouts are ignored.
   */
  isCalculated: boolean;
}

/** Throws a soft shadow above its content, below it, or both. */
export class ShadowView extends ContentView<ShadowProps, ShadowState, ShadowViewModel, EmptyViewStyle> {
  constructor(props: ShadowProps) {
    super(props);
    this.bind(new ShadowViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { up, upX, opacityUp, borderup, minusHeightUp = 0, minusWidth = 0 } = this.props;
    const { down, downX, opacityDown, borderdown, style, children } = this.props;
    // Each box covers half the height. With content 200 high and `minusHeightUp` 20, the upper is
    // 100 - 10 = 90 high and the lower 100.
    const height = this.state.height / 2;
    const width = this.state.width - minusWidth;
    return (
      <View>
        {Boolean(up) && (
          <View
            style={[
              styles.shadow,
              { top: 0, width, height: height - minusHeightUp / 2 },
              shadow(upX, up, borderup, opacityUp),
            ]}
          />
        )}
        {Boolean(down) && (
          <View
            style={[
              styles.shadow,
              { bottom: 0, width, height },
              shadow(downX, down, borderdown, opacityDown),
            ]}
          />
        )}
        <View style={[styles.content, style]} onLayout={(event) => this.binding.handleDimensions(event)}>
          {children}
        </View>
      </View>
    );
  }
}

class ShadowViewModel extends ContentViewModel<ShadowProps, ShadowState> {
  constructor(view: ShadowView) {
    super(view);
    this.initialState({ width: 100, height: 100, isCalculated: false });
  }

  /** The first size is the shadows' for good. */
  handleDimensions({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A width or height of 0 does not count as the first size, so a view laid out empty is
    // measured again once it has content.
    const { width, height } = layout;
    if (width && height && !this.state().isCalculated) this.setField({ width, height, isCalculated: true });
  }
}

/**
 * The offsets go in as given: a negative `offsetY` throws the shadow upwards, a positive one
 * downwards.
 */
const shadow = (offsetX = 0, offsetY = 0, blurRadius = 0, opacity = 1): ViewStyle => ({
  boxShadow: [{ offsetX, offsetY, blurRadius, color: `rgba(0, 0, 0, ${opacity})` }],
});

/**
 * The boxes are out of the flow and take no room; the content, drawn after them, covers all but
 * what sticks out.
 */
const styles = StyleSheet.create({
  shadow: { position: "absolute", borderRadius: 4 },
  content: { justifyContent: "center" },
});
