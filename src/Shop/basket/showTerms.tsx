import { Application, Managers } from "framework";
import { AppManager, ManagersConstants } from "platform-client";
import { PopupGenericView } from "trevixkit-app";
import { WebViewPopUp } from "../../Common/Components/WebViewPopUp";

/** The terms of sale in a sheet. A stored copy may answer first: the platform's then replaces a sheet still open. */
export function showTerms(isStillWanted: () => boolean) {
  // A new one asks the platform again.
  const texts = new AppManager();
  Application.current.register(ManagersConstants.APP_MANAGER, texts);
  let shown: string | undefined;
  let isClosed = false;
  const close = () => {
    isClosed = true;
  };
  texts.getLegal(({ content }) => {
    if (!content || content === shown || isClosed || !isStillWanted()) return;
    shown = content;
    Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(
      <PopupGenericView height={100} closeFunction={close}>
        <WebViewPopUp url={content} />
      </PopupGenericView>,
    );
  });
}
