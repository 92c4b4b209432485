import { Application, type ContentViewModel, Managers } from "framework";
import { type ReactElement, useContext } from "react";
import { StyleSheet } from "react-native";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { PopupContext } from "../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { FacebookNoEmailPopup } from "./FacebookNoEmailPopup";

/** Facebook's own dialog, or the popup before, has left the screen by then. */
const PAUSE = 1000;

/** The sheets' share of the window, and the points that they need. */
const QUESTION = { height: 50, minHeight: 360 };
const NOTICE = { height: 30, minHeight: 180 };

type Page = Pick<ContentViewModel, "isMounted">;

/** Unless the visitor has left the page by then. */
function showLater(page: Page, size: typeof NOTICE, content: ReactElement, onClose?: () => void) {
  const popup = (
    <PopupGenericView {...size} closeFunction={onClose}>
      {content}
    </PopupGenericView>
  );
  const { current } = Application;
  setTimeout(() => page.isMounted && current.resolve(Managers.POPUP_MANAGER).showPopUp(popup), PAUSE);
}

/** `onClose` runs however the popup is closed, also before `onEmail`. */
export const askFacebookEmail = (page: Page, onEmail: (email: string) => void, onClose: () => void) =>
  showLater(page, QUESTION, <FacebookNoEmailPopup onPress={onEmail} />, onClose);

export const showEmailTaken = (page: Page, askAgain: () => void, onClose: () => void) =>
  showLater(page, NOTICE, <Notice text="register.facebook.email.exists" onRead={askAgain} />, onClose);

export const showFacebookCancelled = (page: Page) =>
  showLater(page, NOTICE, <Notice text="register.facebook.cancelled" />);

function Notice({ text, onRead }: { text: string; onRead?: () => void }) {
  const { closePopup } = useContext(PopupContext);
  const close = () => {
    closePopup();
    onRead?.();
  };
  return (
    <PopupContent>
      <PopupTitle text={text} style={styles.text} />
      <CloseButtonView style={styles.close} onPress={close} />
    </PopupContent>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16 }, close: { alignSelf: "center" } });
