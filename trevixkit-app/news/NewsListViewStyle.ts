/*
 * Holds the measures and colours of the news page, its list and the inbox button in its header.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";

export class NewsListViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BG_NEWS_PAGE };
  /** Ends clear of the raised tab. */
  list: ViewStyle = { alignItems: "center", paddingTop: 8, paddingBottom: 36 };
  inbox: ViewStyle = { width: 50, height: 50, alignItems: "center", justifyContent: "center" };
  inboxIcon: ViewStyle = { width: 25, height: 25 };
  /**
   * In the box of 50 the icon reaches from 12.5 to 37.5; the badge reaches from 29 to 45 across
   * and from 5 to 21 down, so it covers the icon's upper right corner. A radius of half its size
   * makes it round.
   */
  badge: ViewStyle = {
    position: "absolute",
    top: 5,
    right: 5,
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: ColorConstants.NOTIFICATION_BUBBLE,
  };
  unread: TextStyle = kitText("MEDIUM", 10, "white");
}
