import { Children, Component, createRef, isValidElement, type ReactNode } from "react";
import {
  type Animated,
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

interface PagerProps {
  /** One a page. */
  children?: ReactNode;
  initialPage?: number;
  /** Of one page; the window's unless given. */
  width?: number;
  /** False: only `goTo` turns the pages. */
  scrollEnabled?: boolean;
  /** Follows the pages' position in points, for what moves along without a new drawing. */
  offset?: Animated.Value;
  onScroll?: (offset: number) => void;
  /** The pages have come to rest on another one than before, or than `goTo` named. */
  onSwipe?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Without a scroll event for so long the pages stand still. A browser has no event for it. */
const STANDSTILL = 100;

/** Pages side by side. Those out of sight are hidden from a screen reader and from the Tab key. */
export class Pager extends Component<PagerProps, { page: number }> {
  state = { page: this.props.initialPage ?? 0 };
  private readonly scroller = createRef<ScrollView>();
  private standstill?: ReturnType<typeof setTimeout>;
  private isPlaced = false;

  goTo(page: number, animated = true) {
    clearTimeout(this.standstill);
    this.setState({ page }, () => this.scroller.current?.scrollTo({ x: page * this.width(), animated }));
  }

  componentWillUnmount() {
    clearTimeout(this.standstill);
  }

  render() {
    const { children, scrollEnabled, style } = this.props;
    return (
      <ScrollView
        ref={this.scroller}
        horizontal
        pagingEnabled
        bounces={false}
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={this.follow}
        onContentSizeChange={this.place}
        style={style}
      >
        {Children.toArray(children).map((child, index) => {
          const hidden = index !== this.state.page && { "aria-hidden": true, inert: true };
          return (
            <View
              key={isValidElement(child) ? child.key : index}
              style={[styles.page, { width: this.width() }]}
              {...hidden}
            >
              {child}
            </View>
          );
        })}
      </ScrollView>
    );
  }

  private width() {
    return this.props.width ?? Dimensions.get("window").width;
  }

  /** Nothing scrolls before it has its size. */
  private place = (contentWidth: number) => {
    if (this.isPlaced || !contentWidth) return;
    this.isPlaced = true;
    if (this.state.page) this.goTo(this.state.page, false);
  };

  private follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    this.props.offset?.setValue(x);
    this.props.onScroll?.(x);
    clearTimeout(this.standstill);
    const page = Math.round(x / this.width());
    // A finger may pause between two pages; and those whose width is no whole number rest a hair beside their start.
    if (Math.abs(x - page * this.width()) > 1) return;
    this.standstill = setTimeout(() => this.rest(page), STANDSTILL);
  };

  private rest(page: number) {
    if (page === this.state.page) return;
    this.setState({ page });
    this.props.onSwipe?.(page);
  }
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
