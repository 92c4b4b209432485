import { Manager } from "framework";

/** The theme of a host app, which derives its own from it and registers that. */
export class StyleManager extends Manager {
  primaryColor = "#508ff4";
  textColor = "#a9afbb";
  activeTextColor = "white";
  acceptButtonColor = "#28a745";
  cancelButtonColor = "#d83544";
  fontSize = 14;
  fontWeight = "bold";
  /** Empty: the platform's own font. */
  fontFamily = "";
}
