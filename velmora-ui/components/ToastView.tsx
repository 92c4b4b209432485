/*
 * Draws a coloured banner around its children, sliding it down from the top or, in the web branch,
 * in from the right, and slides it out again after a time. ToastView picks the variant and passes
 * its props on; both variants take the timer, the colour and the animation from ToastViewModel.
 * Constructing a variant's view model starts the way in, mounting starts the timer, and the timer
 * calls `leave()`, which each variant fills in with its own way out. The animated values lie in
 * the state and are moved in place, so no new state is set for a step.
 */
import { initialInsets } from "device/safeArea";
import { ContentView, ContentViewModel, ContentViewStyle, isWebBranch } from "framework";
import type { ReactNode } from "react";
import { Animated, Dimensions, Easing, Platform, type ViewStyle } from "react-native";
import { onNativeDriver } from "./onNativeDriver";

interface ToastProps {
  type?: string;
  /** Milliseconds on screen before it leaves. */
  time?: number;
  children?: ReactNode;
}

const DEFAULT_TIME = 2200;
/** The banner begins under the system's bar. */
const PADDING_TOP = Platform.OS === "ios" ? 40 : 20 + (initialInsets?.top ?? 0);
const COLORS = new Map([
  ["success", "#46BE8B"],
  ["info", "#1b85b8"],
  ["error", "#E31E42"],
  ["warning", "#FFB92C"],
]);

/** A banner that slides in and out. Whoever shows it removes it: it never does so itself. */
export class ToastView extends ContentView<ToastProps> {
  constructor(props: ToastProps) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    return isWebBranch ? <WebToastView {...this.props} /> : <MobileToastView {...this.props} />;
  }
}

/** What both variants share: in when made, out after its time. */
abstract class ToastViewModel<State> extends ContentViewModel<ToastProps, State> {
  private timer?: ReturnType<typeof setTimeout>;

  abstract leave(): void;

  componentDidMount() {
    // `||` and not `??`: a `time` of 0 also gives 2200. The value is read once, at mounting, so a
    // later change of the prop leaves the running timer as it is.
    this.timer = setTimeout(() => this.leave(), this.props().time || DEFAULT_TIME);
  }

  componentWillUnmount() {
    // Without this the timer could still call `leave()` on a view that is gone.
    clearTimeout(this.timer);
  }

  getColorForType() {
    // A missing or unknown type ends up grey.
    return COLORS.get(this.props().type ?? "") ?? "#BBBBBB";
  }

  /**
   * Without a `duration` the animation takes the default length of `Animated.timing`.
   */
  protected move(value: Animated.Value, toValue: number, duration?: number) {
    Animated.timing(value, {
      toValue,
      duration,
      easing: Easing.cubic,
      useNativeDriver: onNativeDriver,
    }).start();
  }
}

interface MobileToastState {
  translateY: Animated.Value;
}

class MobileToastView extends ContentView<
  ToastProps,
  MobileToastState,
  MobileToastViewModel,
  MobileToastViewStyle
> {
  constructor(props: ToastProps) {
    super(props);
    this.bind(new MobileToastViewModel(this), new MobileToastViewStyle(this));
  }

  render() {
    const { translateY } = this.state;
    const backgroundColor = this.binding.getColorForType();
    return (
      <Animated.View
        role="status"
        style={[this.style.container, { backgroundColor, transform: [{ translateY }] }]}
      >
        {this.props.children}
      </Animated.View>
    );
  }
}

class MobileToastViewModel extends ToastViewModel<MobileToastState> {
  /**
   * How far up the banner waits: 40 + 50 = 90 on iOS, so it starts at -90 and slides to 0.
   */
  height = PADDING_TOP + 50;

  constructor(view: MobileToastView) {
    super(view);
    // The state has to come first, for `animateToast` reads the animated value from it.
    this.initialState({ translateY: new Animated.Value(-this.height) });
    this.animateToast(0);
  }

  animateToast(offset: number) {
    this.move(this.state().translateY, offset, 300);
  }

  leave() {
    this.animateToast(-this.height);
  }
}

class MobileToastViewStyle extends ContentViewStyle {
  container: ViewStyle = {
    position: "absolute",
    width: Dimensions.get("window").width,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: PADDING_TOP,
    paddingBottom: 20,
    paddingStart: 10,
    paddingEnd: 10,
    elevation: 1,
    zIndex: 1,
  };
}

interface WebToastState {
  translateX: Animated.Value;
  opacity: Animated.Value;
}

class WebToastView extends ContentView<ToastProps, WebToastState, WebToastViewModel, WebToastViewStyle> {
  constructor(props: ToastProps) {
    super(props);
    this.bind(new WebToastViewModel(this), new WebToastViewStyle(this));
  }

  render() {
    const { translateX, opacity } = this.state;
    const backgroundColor = this.binding.getColorForType();
    return (
      <Animated.View
        role="status"
        style={[{ backgroundColor }, this.style.container, { opacity, transform: [{ translateX }] }]}
      >
        {this.props.children}
      </Animated.View>
    );
  }
}

class WebToastViewModel extends ToastViewModel<WebToastState> {
  constructor(view: WebToastView) {
    super(view);
    // 400 is also the `maxWidth` of the container, so the banner starts at least its own width to
    // the right of its place.
    this.initialState({ translateX: new Animated.Value(400), opacity: new Animated.Value(0) });
    this.animateToast(0, 1);
  }

  animateToast(offset: number, opacity: number) {
    this.move(this.state().translateX, offset, 300);
    this.move(this.state().opacity, opacity);
  }

  leave() {
    this.animateToast(400, 0);
  }
}

class WebToastViewStyle extends ContentViewStyle {
  container: ViewStyle = {
    padding: 15,
    maxWidth: 400,
    alignSelf: "flex-end",
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  };
}
