import { pickFile } from "../files";
import type * as phone from "./index";
import { fitted } from "./photoSize";

export const pickPhoto: typeof phone.pickPhoto = async () => {
  const file = await pickFile("image/*");
  if (!file) return undefined;
  const uri = await readAddress(file);
  return { uri, base64: uri.slice(uri.indexOf(",") + 1) };
};

export const askForCamera: typeof phone.askForCamera = async () => true;

/** The browser's file dialog offers the camera where there is one. */
export const takeSmallPhoto: typeof phone.takeSmallPhoto = async () => ({ errorCode: "camera_unavailable" });

export const pickSmallPhoto: typeof phone.pickSmallPhoto = async (largest) => {
  const file = await pickFile("image/*");
  if (!file) return {};
  const whole = await createImageBitmap(file);
  const canvas = Object.assign(document.createElement("canvas"), fitted(whole, largest));
  canvas.getContext("2d")?.drawImage(whole, 0, 0, canvas.width, canvas.height);
  return { base64: canvas.toDataURL("image/jpeg").split(",")[1] };
};

/** The whole picture as an address: "data:image/png;base64,…". */
function readAddress(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => resolve(reader.result as string));
    reader.addEventListener("error", () => reject(reader.error));
    reader.readAsDataURL(file);
  });
}
