import type { Store } from "platform-client";
import type { PlatformOSType } from "react-native";

/** Android ends the name at the first bracket, which the usual encoding lets through. */
const encoded = (name: string) => encodeURIComponent(name).replaceAll("(", "%28").replaceAll(")", "%29");

/** Shows the store in the phone's own map. A browser has none: it gets the store's page. */
export function mapLink({ title, lattitude, longitude, url }: Store, system: PlatformOSType) {
  const [name, place] = [encoded(title ?? ""), `${lattitude},${longitude}`];
  if (system === "ios") return `maps:0,0?q=${name}@${place}`;
  return system === "android" ? `geo:0,0?q=${place}(${name})` : url;
}

/** The number goes without the blanks that it is written with: they make no address. */
export const callLink = ({ phone }: Store, system: PlatformOSType) =>
  `${system === "ios" ? "tel://" : "tel:"}${phone?.replace(/\s/g, "")}`;
