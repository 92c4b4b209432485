import * as ImagePicker from "expo-image-picker";

export interface Photo {
  /** Where the picture lies on the phone. */
  uri: string;
  base64: string;
}

/** One photo of the visitor's library; nothing when the visitor chooses none. */
export async function pickPhoto(): Promise<Photo | undefined> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({ mediaTypes: ["images"], base64: true });
  const [photo] = assets ?? [];
  return photo && { uri: photo.uri, base64: photo.base64 ?? "" };
}
