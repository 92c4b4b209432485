import { Children, Component, createRef, isValidElement, type ReactNode, useDeferredValue } from "react";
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
import { OUT_OF_REACH } from "./outOfReach";
import { restingPlace, STANDSTILL } from "./standstill";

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

/** Pages side by side. Those out of sight are hidden from a screen reader and from the Tab key. */
export class Pager extends Component<PagerProps, { page: number }> {
  state = { page: this.props.initialPage ?? 0 };
  private readonly scroller = createRef<ScrollView>();
  private standstill?: ReturnType<typeof setTimeout>;
  private placedIn = 0;
  private isGliding = false;
  /** A browser adds the last step of a glide to a jump that has cut it short. */
  private mayMiss = false;

  goTo(page: number, animated = true) {
    clearTimeout(this.standstill);
    this.mayMiss = !animated && (this.mayMiss || this.isGliding);
    this.isGliding = animated && page !== this.state.page;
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
          const isInView = index === this.state.page;
          return (
            <View
              key={isValidElement(child) ? child.key : index}
              style={[styles.page, { width: this.width() }]}
              {...(!isInView && OUT_OF_REACH)}
            >
              <PageContent isInView={isInView}>{child}</PageContent>
            </View>
          );
        })}
      </ScrollView>
    );
  }

  private width() {
    return this.props.width ?? Dimensions.get("window").width;
  }

  /** Nothing scrolls before it has its size, nor to a page that has only just been added. */
  private place = (contentWidth: number) => {
    if (contentWidth <= this.placedIn) return;
    this.placedIn = contentWidth;
    if (this.state.page) this.goTo(this.state.page, false);
  };

  private follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser tells of the end of a scroll even after the pages are gone, and then as if they stood on the first.
    if (!this.scroller.current) return;
    const { x } = nativeEvent.contentOffset;
    this.props.offset?.setValue(x);
    this.props.onScroll?.(x);
    clearTimeout(this.standstill);
    const page = restingPlace(x, this.width());
    if (page !== undefined) this.standstill = setTimeout(() => this.rest(page), STANDSTILL);
    else if (this.mayMiss) this.standstill = setTimeout(() => this.jumpAgain(), STANDSTILL);
  };

  private jumpAgain() {
    this.mayMiss = false;
    this.goTo(this.state.page, false);
  }

  private rest(page: number) {
    this.isGliding = false;
    this.mayMiss = false;
    if (page === this.state.page) return;
    // Nobody has swiped: a browser ends a glide when it scrolls to a field that takes the keyboard.
    if (this.props.scrollEnabled === false) return this.jumpAgain();
    this.setState({ page });
    this.props.onSwipe?.(page);
  }
}

/** The page in view never waits for the others, which are drawn right after it. */
function PageContent({ isInView, children }: { isInView: boolean; children: ReactNode }) {
  const later = useDeferredValue(children, null);
  return isInView ? children : later;
}

/** A browser puts each page into a column of its own, which a long page must not outgrow. */
const styles = StyleSheet.create({ page: { flexGrow: 1, flexShrink: 1 } });
