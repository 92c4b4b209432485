/*
 * Lets the visitor choose a picture through a file input made for the occasion, and reads it into
 * a data address that serves as both `uri` and the source of `base64`.
 */
import type * as phone from "./imagePicker";

export const pickPhoto: typeof phone.pickPhoto = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  const uri = await readAddress(file);
  // In "data:image/png;base64,AAAA" the comma is at 21, so the slice from 22 gives "AAAA".
  return { uri, base64: uri.slice(uri.indexOf(",") + 1) };
};

function chooseFile(): Promise<File | undefined> {
  return new Promise((resolve) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    input.addEventListener("change", () => resolve(input.files?.[0]));
    // Without this the promise would stay open after a cancel.
    input.addEventListener("cancel", () => resolve(undefined));
    input.click();
  });
}

/** The whole picture as an address: "data:image/png;base64,…". */
function readAddress(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => resolve(reader.result as string));
    reader.addEventListener("error", () => reject(reader.error));
    reader.readAsDataURL(file);
  });
}
