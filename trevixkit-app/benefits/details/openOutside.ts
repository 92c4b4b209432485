import { canOpenLink, openLink } from "device/links";

/** An address that nothing on the phone opens is passed over. */
export async function openOutside(address = "") {
  try {
    if (await canOpenLink(address)) await openLink(address);
  } catch (error) {
    console.warn(error);
  }
}
