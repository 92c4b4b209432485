/*
 * Draws a centred heading with an optional subtitle above or below it; the position decides both
 * where the subtitle goes and whether the caller's style reaches the title.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

interface FlowTitleProps {
  children: string;
  subtitle?: string;
  /** Without one the subtitle is left out. */
  subtitlePosition?: "up" | "below";
  /** Of a title whose subtitle stands below it. */
  style?: StyleProp<TextStyle>;
}

export function FlowTitle({ children, subtitle, subtitlePosition, style }: FlowTitleProps) {
  // Boolean turns an empty subtitle into false. The bare empty string would end up directly inside
  // a View, where React Native accepts no text.
  const second = Boolean(subtitle) && (
    <Text style={[styles.subtitle, kitText("REGULAR", 20)]}>{subtitle}</Text>
  );
  return (
    <View style={styles.block}>
      {subtitlePosition === "up" && second}
      <Text
        role="heading"
        style={[
          styles.title,
          { color: ColorConstants.FLOW_TITLE_COLOR, fontFamily: FontConstants.FONT_TITLE_MODIFIER_FLOW },
          subtitlePosition === "below" && style,
        ]}
      >
        {children}
      </Text>
      {subtitlePosition === "below" && second}
    </View>
  );
}

/**
 * Colour and title font are read during render instead, so a changed registry value shows at the
 * next one.
 */
const styles = StyleSheet.create({
  block: { gap: 2, paddingHorizontal: 20, paddingTop: 20 },
  title: { fontSize: 24, textAlign: "center" },
  subtitle: { textAlign: "center" },
});
