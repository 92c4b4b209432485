import type { Texts } from "../../server/world";
import { texts } from "../texts";

/** An opening period; without an end it is the time at which something starts. */
export interface Slot {
  start: string;
  end?: string;
  note?: Texts;
}

export interface Place {
  name: Texts;
  /** Name of the picture that shows it. */
  picture: string;
  position: { Lat: number; Long: number };
  hours: Slot[];
  about: Texts;
}

export const open = (start: string, end: string, note?: Texts): Slot => ({ start, end, note });
export const at = (...starts: string[]): Slot[] => starts.map((start) => ({ start }));

/** Some names are never translated. */
export const sameName = (name: string) => texts(name, name, name);
