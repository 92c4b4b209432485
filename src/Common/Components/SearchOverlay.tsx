/*
 * Lays a search panel over a page: a text field on top, the results handed in as children below
 * it, and a close button on the corner. It keeps nothing itself, since the caller owns the text,
 * the results and the animated position, and hears of typing and closing through callbacks.
 */
import { translate } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { ReactNode } from "react";
import { type Animated, Keyboard, Platform, View, type ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";
import { systemBars } from "../systemBars";
import { FloatingLabelInput } from "./FloatingLabelInput";
import { CloseButton } from "./RoundButton";
import { SlidingLayer } from "./SlidingLayer";

const isIos = Platform.OS === "ios";

interface SearchOverlayProps {
  /** From 0, below the screen, to 1, in its place. */
  position: Animated.Value;
  /** What the panel leaves of the screen's height, except on iOS, where this is always the same. */
  spare: number;
  value: string;
  handleTextChanged: (text: string) => void;
  close: () => void;
  /** What was found. */
  children: ReactNode;
}

/** Slides over a page to search it by name. */
export function SearchOverlay(props: SearchOverlayProps) {
  const { position, spare, value, handleTextChanged, close, children } = props;
  // Away from iOS the top and the height both allow for the system bars. With a full height of
  // 800, bars of 24 and 0 and a spare of 100, the panel starts at 64, is 676 high and leaves 60
  // below it.
  const panel: ViewStyle = {
    position: "absolute",
    top: isIos ? 60 : 40 + systemBars.top,
    left: 20,
    right: 20,
    height: ResponsiveHelper.getHeight("100%") - (isIos ? 120 : spare) - systemBars.top - systemBars.bottom,
    paddingTop: 33,
    borderRadius: 10,
    backgroundColor: `${AppStyleManager.current.COLOR_31}E6`,
  };
  // While the position is 0 the layer goes on holding the children it drew last, so new text or
  // results show once it has left 0.
  return (
    <SlidingLayer position={position}>
      <View style={panel}>
        <View style={field}>
          <FloatingLabelInput
            value={value}
            width="100%"
            placeholder={translate("spoken.search")}
            handleTextChanged={handleTextChanged}
            handleOnSubmit={() => Keyboard.dismiss()}
            returnKeyType="next"
            autoCorrect={false}
            autoCapitalize="none"
          />
        </View>
        {children}
        <View style={corner}>
          <CloseButton onPress={close} />
        </View>
      </View>
    </SlidingLayer>
  );
}

const field: ViewStyle = { marginHorizontal: 20, marginBottom: 17 };
/**
 * Pushes the button over the panel's corner. The panel ends 20 from the screen's edge, so 6 remain
 * beside the disc.
 */
const corner: ViewStyle = { position: "absolute", top: -18, right: -14 };
