/*
 * Shows a looping animation, centred and marked as a progress bar, in place of a table.
 */
import { View } from "react-native";
import { LottieView } from "../../LottieView";
import loading from "../../loading.json";

export const TableLoading = () => (
  <View role="progressbar" style={{ alignItems: "center" }}>
    <LottieView source={loading} loop width={150} height={150} />
  </View>
);
