import { ContentViewStyle } from "framework";
import { Dimensions, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { BACK_PILL_ROOM } from "../../Common/Components/BackPill";
import { titleText } from "../../Common/parkText";

export class MemberCardsViewStyle extends ContentViewStyle {
  private readonly window = Dimensions.get("window");

  page: ViewStyle = { flex: 1, backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  /** It ends above the raised tab. On a low screen the cards move up beside the back pill for that. */
  content: ViewStyle = {
    flexGrow: 1,
    paddingTop: BACK_PILL_ROOM - (this.window.height < 700 ? 24 : 0),
    paddingBottom: 50,
  };
  cards: ViewStyle = { flexGrow: 1, justifyContent: "center" };
  carousel: ViewStyle = { width: this.window.width, height: this.window.height * 0.7 };
  /** The neighbours look in from both sides. */
  cardWidth = this.window.width - 84;
  notice = titleText(20, { paddingHorizontal: 40, textAlign: "center" });
  link: ViewStyle = { alignSelf: "center", paddingHorizontal: 20 };
  linkText = titleText(16, { textAlign: "center" });
}
