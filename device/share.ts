import { Share } from "react-native";

/** Opens the phone's share sheet. Also done when the visitor closes it again. */
export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
