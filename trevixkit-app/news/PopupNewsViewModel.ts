/*
 * Serves the news popup: sees to it that a profile is loaded where one is needed, fills the card
 * code into the address and opens that address.
 */
import { openLink } from "device/links";
import { Application, type ContentView, ContentViewModel } from "framework";
import { GuestHelper, ManagersConstants, type NewsItem } from "platform-client";
import { withCardCode } from "../benefits/card/cardCode";
import type { PopupMembers } from "../Common/Popups/PopupContext";

export interface PopupNewsProps extends PopupMembers {
  news: NewsItem;
}

export class PopupNewsViewModel extends ContentViewModel<PopupNewsProps> {
  private readonly _profileManager = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

  constructor(view: ContentView<PopupNewsProps>) {
    super(view);
    this.initialState({});
  }

  async componentDidMount() {
    this.props().changeBackgroundColor("transparent");
    // A notification may open the popup before any page has asked who is signed in.
    if (GuestHelper.getGuest() || this._profileManager._user) return;
    await this._profileManager.getFreshProfile();
    // Changes no field; it makes the view render again, now that the address can take its code
    // from the loaded profile. The popup may have been closed in the meantime.
    if (this.isMounted) this.setField({});
  }

  replaceVariables(text: string) {
    return withCardCode(text, this._profileManager._user);
  }

  getAddress() {
    return this.replaceVariables(this.props().news.url ?? "");
  }

  openAddress = () => {
    // A failure to open the link ends as a warning in the console instead of an unhandled
    // rejection.
    openLink(this.getAddress()).catch(console.warn);
  };
}
