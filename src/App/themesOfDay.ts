import { contentBackend } from "../Services/backends";
import { ThemeService } from "../Services/content";
import type { ParkTheme } from "../Services/records";

let themes: Promise<ParkTheme[]> | undefined;

/** The day's colours, asked for once. They never come when the request has failed. */
export function themesOfDay() {
  themes ??= new Promise((resolve) => new ThemeService(contentBackend).get(resolve));
  return themes;
}
