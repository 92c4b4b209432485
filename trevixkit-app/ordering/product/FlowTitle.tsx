import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

interface FlowTitleProps {
  children: string;
  subtitle?: string;
  /** Without one the subtitle is left out. */
  subtitlePosition?: "up" | "below";
  /** Of a title whose subtitle stands below it. */
  style?: StyleProp<TextStyle>;
}

export function FlowTitle({ children, subtitle, subtitlePosition, style }: FlowTitleProps) {
  const { FLOW_TITLE_COLOR, COLOR_TEXT } = ColorConstants;
  const { FONT_TITLE_MODIFIER_FLOW, FONT_REGULAR } = FontConstants;
  const second = Boolean(subtitle) && (
    <Text style={[styles.subtitle, { color: COLOR_TEXT, fontFamily: FONT_REGULAR }]}>{subtitle}</Text>
  );
  return (
    <View style={styles.block}>
      {subtitlePosition === "up" && second}
      <Text
        role="heading"
        style={[
          styles.title,
          { color: FLOW_TITLE_COLOR, fontFamily: FONT_TITLE_MODIFIER_FLOW },
          subtitlePosition === "below" && style,
        ]}
      >
        {children}
      </Text>
      {subtitlePosition === "below" && second}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 2, paddingHorizontal: 20, paddingTop: 20 },
  title: { fontSize: 24, textAlign: "center" },
  subtitle: { fontSize: 20, textAlign: "center" },
});
