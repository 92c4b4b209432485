import { createContext, type ReactNode, useMemo } from "react";
import { withContext } from "../Contexts/withContext";

/** What a popup's frame offers its content. Outside a frame it does nothing. */
export interface PopupMembers {
  /** Of the sheet. */
  backgroundColor: string;
  changeBackgroundColor: (color: string) => void;
  /** Closes the popup with its animation. */
  closePopup: () => void;
}

/** The id of the title in a popup's content: it names the popup for screen readers. */
export const POPUP_TITLE = "popup-title";

export const PopupContext = createContext<PopupMembers>({
  backgroundColor: "",
  changeBackgroundColor: () => {},
  closePopup: () => {},
});

export function PopupContextProvider({
  backgroundColor,
  changeBackgroundColor,
  closePopup,
  children,
}: PopupMembers & { children?: ReactNode }) {
  const members = useMemo(
    () => ({ backgroundColor, changeBackgroundColor, closePopup }),
    [backgroundColor, changeBackgroundColor, closePopup],
  );
  return <PopupContext value={members}>{children}</PopupContext>;
}

/** What the owner of the content gives it wins over the frame. */
export const withPopupContext = withContext(PopupContext, (members, own) => ({ ...members, ...own }));
