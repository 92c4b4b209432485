/*
 * Picks a picture file and redraws it on a canvas as a smaller JPEG; taking a photo directly is
 * not offered.
 */
import { pickFile } from "../files";
import type * as phone from "./index";
import { fitted } from "./photoSize";

export const askForCamera: typeof phone.askForCamera = async () => true;

/** The browser's file dialog offers the camera where there is one. */
export const takeSmallPhoto: typeof phone.takeSmallPhoto = async () => ({ errorCode: "camera_unavailable" });

export const pickSmallPhoto: typeof phone.pickSmallPhoto = async (largest) => {
  const file = await pickFile("image/*");
  if (!file) return {};
  const whole = await createImageBitmap(file);
  // Setting width and height sizes the canvas: 4000 by 3000 within 1000 by 1000 becomes 1000 by
  // 750.
  const canvas = Object.assign(document.createElement("canvas"), fitted(whole, largest));
  canvas.getContext("2d")?.drawImage(whole, 0, 0, canvas.width, canvas.height);
  const uri = canvas.toDataURL("image/jpeg");
  return { uri, base64: uri.split(",")[1] };
};
