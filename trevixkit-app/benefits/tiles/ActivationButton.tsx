import { StyleSheet, View } from "react-native";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { OUT_OF_REACH } from "../../Common/Widgets/outOfReach";

/** It only looks like a button: a press on it is the tile's, and opening a coupon activates it. */
export const ActivationButton = ({ title }: { title?: string }) => (
  <View {...OUT_OF_REACH}>
    <GenericButtonView title={title} reverse rounded hideShadow style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  button: { minHeight: 30, paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1 },
});
