import { LaterCode, useLaterCode } from "device/laterCode";
import { SvgXml } from "react-native-svg";
import { inHostColors } from "../Registries/palette";
import type { illustrations } from "./illustrations";

export const illustrationCode = new LaterCode(() => import("./illustrations"));

/** A larger picture in the manner of the icons. It fills its box too. */
export function Illustration({ of }: { of: keyof typeof illustrations }) {
  const loaded = useLaterCode(illustrationCode);
  return loaded ? <SvgXml xml={inHostColors(loaded.illustrations[of])} width="100%" height="100%" /> : null;
}
