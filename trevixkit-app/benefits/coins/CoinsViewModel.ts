/*
 * Holds what the two coin indicators share: the number, its wording, the sizes that go with a
 * type, and the popups a press leads to. Each value is read from the props when the view draws, so
 * nothing is kept here that could grow stale.
 */
import { type ContentView, ContentViewModel } from "framework";
import type { StyleProp, ViewStyle } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { askLoyaltyConsent } from "../loyaltyConsent";

/** What both indicators take. */
export interface CoinsProps {
  /** A balance or a price. No balance yet counts as 0. */
  points?: number | string;
  type?: "little" | "medium" | "big";
  disableOnPress?: boolean;
  style?: StyleProp<ViewStyle>;
}

const SIZES = {
  little: { text: 15, image: 15, inset: 12 },
  medium: { text: 20, image: 20, inset: 15 },
  big: { text: 26, image: 25, inset: 29 },
};

export class CoinsViewModel<Props extends CoinsProps> extends ContentViewModel<Props> {
  constructor(view: ContentView<Props>) {
    super(view);
    this.initialState({});
  }

  onPress() {
    this.showPopUp(SettingConstants.getPopupHistoric());
  }

  showGDPRPopup() {
    askLoyaltyConsent();
  }

  points() {
    // Only null and undefined become 0; a price given as text passes unchanged.
    return this.props().points ?? 0;
  }

  /** "120 points" */
  inWords() {
    return `${this.points()} ${this.translate("generic.coins")}`;
  }

  typeText() {
    return this.size().text;
  }

  typeImage() {
    return this.size().image;
  }

  typeContainer() {
    return this.size().inset;
  }

  private size() {
    // A missing type is little, and so is a value outside the table that arrives at run time.
    return SIZES[this.props().type ?? "little"] ?? SIZES.little;
  }
}
