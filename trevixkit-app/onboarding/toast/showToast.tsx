import { Application, Managers } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Keyboard, StyleSheet, View } from "react-native";
import { AnimatedToastView } from "./AnimatedToastView";

/** Takes the popup layer for a moment. Presses reach the page under it. */
export function showToast(content: string | undefined, backgroundColor: string) {
  // It would cover the toast of a form that was just sent.
  Keyboard.dismiss();
  Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(
    <View style={[styles.strip, { minHeight: ResponsiveHelper.getHeight(8) }]}>
      <AnimatedToastView content={content} backgroundColor={backgroundColor} textColor="white" />
    </View>,
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", left: 25, right: 25, bottom: 55, pointerEvents: "none" },
});
