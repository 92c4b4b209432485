import { join } from "node:path";
import { AMBER, COIN, ORANGE } from "../trevixkit-app/Common/Registries/palette";

export const parkFolder = join(__dirname, "../src/assets");

/** A drawing of the kit in the park's colours. */
export const inParkGold = (drawing: string) =>
  drawing
    .replaceAll(ORANGE, "#8C6510")
    .replaceAll(COIN, "#8C6510")
    .replaceAll(AMBER, "#C9A845")
    .replaceAll("#FFD27A", "#D6BC6E");
