import { Application, Managers } from "framework";
import { type ReactElement, useContext } from "react";
import { StyleSheet } from "react-native";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { PopupContext } from "../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { FacebookNoEmailPopup } from "./FacebookNoEmailPopup";

/** Facebook's own dialog, or the popup before, has left the screen by then. */
const PAUSE = 1000;

function showLater(height: number, content: ReactElement, onClose?: () => void) {
  const popup = (
    <PopupGenericView height={height} closeFunction={onClose}>
      {content}
    </PopupGenericView>
  );
  setTimeout(() => Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(popup), PAUSE);
}

/** `onClose` runs however the popup is closed, also before `onEmail`. */
export const askFacebookEmail = (onEmail: (email: string) => void, onClose: () => void) =>
  showLater(50, <FacebookNoEmailPopup onPress={onEmail} />, onClose);

export const showEmailTaken = (askAgain: () => void, onClose: () => void) =>
  showLater(30, <Notice text="register.facebook.email.exists" onRead={askAgain} />, onClose);

export const showFacebookCancelled = () => showLater(30, <Notice text="register.facebook.cancelled" />);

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
