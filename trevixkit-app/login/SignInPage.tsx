import { type KeyboardScrollProps, KeyboardScrollView } from "device/keyboard";
import type { ReactNode } from "react";
import { Dimensions, Platform, StyleSheet, View } from "react-native";
import { TextButton } from "../Common/Buttons/TextButton";
import { TextWithLink } from "../Common/Forms/TextWithLink";
import { ImageHelper, type ImageValue, type Length } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { FontConstants } from "../Common/Registries/FontConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { AnimatedView } from "../Common/Widgets/AnimatedView";
import { IosEdges } from "../Common/Widgets/IosEdges";

interface SignInPageProps extends KeyboardScrollProps {
  /** Brings the control at the top left. */
  onBack?: () => void;
  /** Stays at the foot while the form scrolls. */
  bar: ReactNode;
}

/** What the forms fill of the window's width. */
export const formWidth = () =>
  Dimensions.get("window").width * (SettingConstants.ONBOARDING_FULL_SCREEN ? 1 : 0.9);

/** The frame of the login and register pages. */
export function SignInPage({ onBack, bar, children, ...scroll }: SignInPageProps) {
  const backgroundColor = ColorConstants.BACKGROUND_REGISTER_COLOR;
  const card = !SettingConstants.ONBOARDING_FULL_SCREEN && [styles.card, { backgroundColor }];
  return (
    <View style={[styles.page, { backgroundColor }]}>
      {!SettingConstants.ONBOARDING_FULL_SCREEN_ONLY_WELCOME && <Backdrop />}
      <IosEdges topOnly>
        {onBack && (
          <View style={styles.back}>
            <TextButton
              text="generic.back.arrow"
              align="flex-start"
              styleText={styles.backText}
              onPress={onBack}
            />
          </View>
        )}
        <KeyboardScrollView showsVerticalScrollIndicator={false} bottomOffset={60} {...scroll}>
          <View style={[styles.form, { width: formWidth() }, card]}>{children}</View>
        </KeyboardScrollView>
        {bar}
      </IosEdges>
    </View>
  );
}

/** The host's picture behind a page. */
export function Backdrop() {
  return (
    <View aria-hidden style={styles.backdrop}>
      {ImageHelper.switchImage(ImageConstants.REGISTER_BACKGROUND_IMAGE)}
    </View>
  );
}

export function Logo({ image, height, width }: { image: ImageValue; height?: Length; width?: Length }) {
  return <View style={styles.logo}>{ImageHelper.switchImage(image, "contain", height, width)}</View>;
}

/** Of the bar at a page's foot, which reaches down to an iPhone's edge. */
export const barStyle = () => [
  styles.bar,
  { backgroundColor: ColorConstants.BOTTOM_TOAST_BG_ONBOARDING_COLOR },
];

interface BottomBarProps {
  text: string;
  link: string;
  onPress: () => void;
  /** Of the second versions: the link stands under the text. */
  isStacked?: boolean;
  slidesIn?: boolean;
}

/** Leads from the login page to the registration, and back. */
export function BottomBar({ text, link, onPress, isStacked, slidesIn = true }: BottomBarProps) {
  const Bar = slidesIn ? AnimatedView : View;
  return (
    <Bar style={barStyle()}>
      <TextWithLink
        translation={text}
        translationTouchable={link}
        onPress={onPress}
        style={isStacked ? styles.stacked : styles.line}
        styleText={[styles.barText, { color: ColorConstants.BOTTOM_TOAST_TEXT_ONBOARDING_COLOR }]}
        styleTextTouchable={[styles.barText, { fontFamily: FontConstants.FONT_BOLD }]}
      />
    </Bar>
  );
}

const styles = StyleSheet.create({
  /** The bar slides in from below its edge. */
  page: { flex: 1, overflow: "hidden" },
  /** Pale, since texts and links scroll over it. */
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.4, pointerEvents: "none" },
  back: { paddingHorizontal: 20, paddingTop: 8 },
  backText: { fontSize: 16 },
  form: { alignSelf: "center", paddingBottom: 24 },
  card: { marginVertical: 20, borderRadius: 24 },
  logo: { width: 146, height: 26, alignSelf: "center" },
  bar: {
    justifyContent: "center",
    paddingHorizontal: 20,
    ...(Platform.OS === "ios" ? { minHeight: 80, paddingBottom: 15 } : { minHeight: 60 }),
  },
  line: { columnGap: 5 },
  stacked: { flexDirection: "column", flexWrap: "nowrap" },
  barText: { fontSize: 14, textAlign: "center" },
});
