import { Application, Managers } from "framework";
import { isValidElement, type PropsWithChildren, type ReactNode } from "react";
import { PopupGenericView } from "trevixkit-app";

/** Slides a sheet over the app. Its height is in percent of the window's. */
export function showSheet(content: ReactNode, height = 100) {
  Application.current
    .resolve(Managers.POPUP_MANAGER)
    .showPopUp(<PopupGenericView height={height}>{content}</PopupGenericView>);
}

/** Takes away the sheet that was shown with this content. A popup that has come in its place stays. */
export function closeSheet(content: ReactNode) {
  const holds = (node: ReactNode): boolean =>
    isValidElement<PropsWithChildren>(node) && (node === content || holds(node.props.children));
  if (holds(Application.current.state.popUp))
    Application.current.resolve(Managers.POPUP_MANAGER).closePopUp();
}
