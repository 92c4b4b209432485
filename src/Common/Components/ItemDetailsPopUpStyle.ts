import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

const DISC = 45;
/** Of the popup's frame. */
const CORNER = 40;

export class ItemDetailsPopUpStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  sheet: ViewStyle = {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: this.park.BASIC_BG_COLOR,
  };
  header: ViewStyle = { height: 240, width: "100%", justifyContent: "flex-end" };
  picture = StyleSheet.absoluteFill;
  shade: ViewStyle = { position: "absolute", left: 0, right: 0, bottom: 0, height: 70 };
  disc: ViewStyle = {
    width: DISC,
    height: DISC,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DISC / 2,
    backgroundColor: "white",
  };
  close: ViewStyle = { position: "absolute", top: 20, right: 20 };
  foot: ViewStyle = {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingBottom: 12,
  };
  name: ViewStyle = { maxWidth: "50%" };
  nameText: TextStyle = { color: "white", fontFamily: this.park.APP_FONT, fontSize: 22 };
  bar: ViewStyle = { width: 60, height: 3, marginTop: 6, borderRadius: 2 };
  seeOnPlan: ViewStyle = {
    height: DISC,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingLeft: 16,
    borderRadius: DISC / 2,
    backgroundColor: "white",
  };
  seeOnPlanText: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 12,
  };
  content: ViewStyle = { padding: 20, paddingBottom: 400 };
  heading: TextStyle = {
    marginTop: 12,
    marginBottom: 8,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 20,
  };
  text: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    lineHeight: 22,
  };
}
