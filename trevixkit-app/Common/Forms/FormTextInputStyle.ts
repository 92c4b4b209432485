/*
 * Holds the looks of the form text field, whose view stacks these styles by type, props and state,
 * a later one in its list winning. The title lies over the box and is moved up by `lift`, chosen
 * once per instance from the kit version. That same choice also sets the room above the box and
 * the ground behind the title, so the three must fit together.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { RoundedConstants } from "../Registries/RoundedConstants";
import { SettingConstants } from "../Registries/SettingConstants";
import { TrevixKitVersionType } from "../Registries/TrevixKitVersionType";

/** The lifted title lies across the upper edge of the box, whose line its ground hides. */
const ON_THE_EDGE = { room: 25, up: -32, right: 5, ground: "white" };
/**
 * The title's middle rests 25 above the bottom of a box 55 high; lifted by 45 it stands at 70, 15
 * clear of the upper edge.
 */
const ABOVE_THE_BOX = { room: 35, up: -45, right: 0, ground: "transparent" };

export class FormTextInputStyle extends ContentViewStyle {
  /**
   * Must stay the first field: `titled` and `titleText` read it while the instance is being built.
   */
  lift = SettingConstants.VERSION === TrevixKitVersionType.VERSION_ONE ? ON_THE_EDGE : ABOVE_THE_BOX;
  titled: ViewStyle = { paddingTop: this.lift.room };
  rounded: ViewStyle = { borderRadius: 12 };
  box: TextStyle = {
    height: 55,
    paddingVertical: 0,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: ColorConstants.COLOR_BORDER_INPUT,
    borderRadius: RoundedConstants.ROUNDED_INPUT_TEXT ? 12 : 3,
    backgroundColor: "white",
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 16,
    /** Of the ring by which a browser shows the focus. */
    outlineColor: ColorConstants.COLOR_TITLE_INPUT,
  };
  /** The text ends before the eye. */
  boxWithEye: TextStyle = { paddingRight: 45 };
  wrong: ViewStyle = { borderColor: ColorConstants.COLOR_ERROR_INPUT };
  disabled: ViewStyle = { backgroundColor: ColorConstants.COLOR_BORDER_INPUT };
  eye: ViewStyle = { position: "absolute", right: 15, bottom: 20, width: 20, height: 20 };
  title: ViewStyle = {
    position: "absolute",
    left: 20,
    bottom: 0,
    height: 50,
    justifyContent: "center",
  };
  /**
   * Of the whole field's width. From 275 on, 20 + 80% ends before the eye, which begins 35 from
   * the right.
   */
  titleBesideEye: ViewStyle = { maxWidth: "80%" };
  titleLetsPressesThrough: ViewStyle = { pointerEvents: "none" };
  titleText: TextStyle = {
    paddingHorizontal: 7,
    borderRadius: 10,
    backgroundColor: this.lift.ground,
    color: ColorConstants.COLOR_TITLE_INPUT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 16,
  };
  /**
   * The two digits added to the colour are its opacity, 0x70 of 0xFF or about 44%, which needs a
   * constant written as # and six digits.
   */
  helper: TextStyle = {
    marginTop: 4,
    color: `${ColorConstants.COLOR_TITLE_INPUT}70`,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 13,
  };
}
