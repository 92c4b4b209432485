import { dropFocus, takeFocus } from "device/focus";
import { ContentViewModel } from "framework";
import { createRef } from "react";
import { Animated, Keyboard, type View } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { ColorConstants } from "../Registries/ColorConstants";
import { POPUP_TITLE } from "./PopupContext";
import type { PopupGenericProps, PopupGenericState, PopupGenericView } from "./PopupGenericView";
import type { PopupGenericViewStyle } from "./PopupGenericViewStyle";

const BACKDROP_OPACITY = 0.5;

/** The second tap of a double tap lands beside the sheet that the first one has opened. */
const DOUBLE_TAP = 300;

export class PopupGenericViewModel extends ContentViewModel<
  PopupGenericProps,
  PopupGenericState,
  PopupGenericViewStyle
> {
  /** Of the popup on the screen. One that takes its place goes on with it: the screen does not flash. */
  private static backdropOpacity?: Animated.Value;

  readonly sheet = createRef<View>();
  isClosing = false;
  /** The content is mounted before its frame: a colour that it asks for meanwhile waits here. */
  private pendingColor = "";
  private returnFocus = () => {};
  private openedAt = 0;

  constructor(view: PopupGenericView) {
    super(view);
    this.initialState({
      backgroundColor: ColorConstants.COLOR_POPUP_BACKGROUND,
      slide: new Animated.Value(0),
      backdropOpacity: PopupGenericViewModel.backdropOpacity ?? new Animated.Value(0),
    });
  }

  componentDidMount() {
    // The other popup stays, inside a page: each has its own backdrop.
    if (PopupGenericViewModel.backdropOpacity) {
      this.state().backdropOpacity = new Animated.Value(0);
      this.setField({});
    }
    PopupGenericViewModel.backdropOpacity = this.state().backdropOpacity;
    this.setOnBackAndroidPressed(this.pressOutside);
    this.returnFocus = takeFocus(this.sheet.current, POPUP_TITLE);
    this.openedAt = Date.now();
    this.startAnimation();
    if (this.pendingColor) this.setField({ backgroundColor: this.pendingColor });
  }

  componentWillUnmount() {
    PopupGenericViewModel.backdropOpacity = undefined;
    this.removeBackHandler(this.pressOutside);
    this.returnFocus();
  }

  startAnimation() {
    this.move(1, BACKDROP_OPACITY).start();
  }

  closeAnimation = () => {
    if (!this.isMounted || this.isClosing) return;
    this.isClosing = true;
    this.setField({});
    this.props().closeFunction?.();
    Keyboard.dismiss();
    dropFocus();
    this.move(0, 0).start(() => {
      // A frame that was replaced must not close its successor. By way of the state, so that a popup shown
      // at this very moment takes its place first.
      if (this.isMounted) this.setField({}, () => this.closePopUp());
    });
  };

  changeBackgroundColor = (backgroundColor: string) => {
    if (this.isMounted) this.setField({ backgroundColor });
    else this.pendingColor = backgroundColor;
  };

  pressBackdrop = () => {
    if (Date.now() - this.openedAt > DOUBLE_TAP) this.pressOutside();
  };

  /** Answers whether it took the press: of the back button, or beside the sheet. */
  pressOutside = () => {
    if (this.props().isClosable === false) return false;
    this.closeAnimation();
    return true;
  };

  private move(slide: number, backdropOpacity: number) {
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, useNativeDriver: onNativeDriver });
    return Animated.parallel([
      to(this.state().slide, slide),
      to(this.state().backdropOpacity, backdropOpacity),
    ]);
  }
}
