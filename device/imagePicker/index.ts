import * as Device from "expo-device";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import * as ImagePicker from "expo-image-picker";
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android reaches the call
import { PermissionsAndroid, Platform, type Rationale } from "react-native";
import { fitted, type Size } from "./photoSize";

/** A JPEG picture; none after a cancel or a failure. */
export interface SmallPhoto {
  /** Where it lies on the phone. */
  uri?: string;
  base64?: string;
  errorCode?: "camera_unavailable" | "permission";
}

/** Android shows the texts to a visitor who has refused before; iOS has its own, from the app's configuration. */
export async function askForCamera(texts: Rationale): Promise<boolean> {
  if (Platform.OS === "ios") return (await ImagePicker.requestCameraPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, texts);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** A photo from the camera, scaled down to fit. */
export async function takeSmallPhoto(largest: Size): Promise<SmallPhoto> {
  // The simulator has no camera, and opening it ends the app.
  if (Platform.OS === "ios" && !Device.isDevice) return { errorCode: "camera_unavailable" };
  // The library would ask a visitor who has just refused once more.
  if (!(await ImagePicker.getCameraPermissionsAsync()).granted) return { errorCode: "permission" };
  try {
    return await scaled(await ImagePicker.launchCameraAsync({ mediaTypes: ["images"] }), largest);
  } catch (error) {
    if ((error as { code?: string }).code !== "ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT") throw error;
    return { errorCode: "camera_unavailable" };
  }
}

/** A photo of the visitor's library, scaled down to fit. */
export async function pickSmallPhoto(largest: Size): Promise<SmallPhoto> {
  return scaled(await ImagePicker.launchImageLibraryAsync({ mediaTypes: ["images"] }), largest);
}

async function scaled({ assets }: ImagePicker.ImagePickerResult, largest: Size): Promise<SmallPhoto> {
  const [photo] = assets ?? [];
  if (!photo) return {};
  const context = ImageManipulator.manipulate(photo.uri);
  // Measured once it stands upright: the picker may tell the size of the sensor.
  const whole = await context.renderAsync();
  const small = await context.resize(fitted(whole, largest)).renderAsync();
  const { uri, base64 } = await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: true });
  for (const held of [context, whole, small]) held.release();
  return { uri, base64 };
}
