import { View } from "react-native";

/** Marks a news item that the user has not opened yet. */
export const UnreadDot = () => (
  <View style={{ width: 10, height: 10, marginRight: 8, borderRadius: 5, backgroundColor: "#D00821" }} />
);
