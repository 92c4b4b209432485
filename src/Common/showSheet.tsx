import { Application, Managers } from "framework";
import type { ReactNode } from "react";
import { PopupGenericView } from "trevixkit-app";

/** Slides a sheet over the app. Its height is in percent of the window's. */
export function showSheet(content: ReactNode, height = 100) {
  Application.current
    .resolve(Managers.POPUP_MANAGER)
    .showPopUp(<PopupGenericView height={height}>{content}</PopupGenericView>);
}
