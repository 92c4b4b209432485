import { ResponsiveHelper } from "platform-client";
import type { ReactNode } from "react";
import { type Animated, Keyboard, Platform, View, type ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";
import { spokenName } from "../spokenNames";
import { systemBars } from "../systemBars";
import { CloseIcon } from "./CloseIcon";
import { FloatingLabelInput } from "./FloatingLabelInput";
import { RoundButton } from "./RoundButton";
import { SlidingLayer } from "./SlidingLayer";

interface SearchOverlayProps {
  /** From 0, below the screen, to 1, in its place. */
  position: Animated.Value;
  /** What the panel leaves of the screen's height. */
  spare: number;
  value: string;
  handleTextChanged: (text: string) => void;
  closeName?: string;
  close: () => void;
  /** What was found. */
  children: ReactNode;
}

/** Slides over a page to search it by name. */
export function SearchOverlay(props: SearchOverlayProps) {
  const { position, spare, value, handleTextChanged, closeName, close, children } = props;
  const panel: ViewStyle = {
    position: "absolute",
    top: Platform.OS === "ios" ? 60 : 40 + systemBars.top,
    left: 20,
    right: 20,
    height: ResponsiveHelper.getHeight("100%") - spare - systemBars.top - systemBars.bottom,
    paddingTop: 33,
    borderRadius: 10,
    backgroundColor: `${AppStyleManager.current.COLOR_31}E6`,
  };
  return (
    <SlidingLayer position={position}>
      <View style={panel}>
        <View style={field}>
          <FloatingLabelInput
            value={value}
            width="100%"
            placeholder={spokenName("search")}
            handleTextChanged={handleTextChanged}
            handleOnSubmit={() => Keyboard.dismiss()}
            returnKeyType="next"
            autoCorrect={false}
            autoCapitalize="none"
          />
        </View>
        {children}
        <View style={corner}>
          <RoundButton Icon={CloseIcon} size={16} name={closeName} onPress={close} />
        </View>
      </View>
    </SlidingLayer>
  );
}

const field: ViewStyle = { marginHorizontal: 20, marginBottom: 17 };
const corner: ViewStyle = { position: "absolute", top: -18, right: -14 };
