/*
 * Draws a membership as a card with a logo above and the validity and discount below. Only the end
 * date comes from the membership; pictures and colours come from the app's constants, and the
 * discount is the same on each card.
 */
import { ContentView, ContentViewStyle } from "framework";
import { DateHelper, type Membership, ResponsiveHelper } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { readable } from "../../../Common/Helpers/contrast";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { ImageHelper } from "../../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";

/**
 * Optional because an entry of the list may come without its membership; the card is then drawn
 * without a validity.
 */
interface MembershipCardProps {
  membership?: Membership;
}

/** One membership, as the card in a wallet. */
export class MembershipCardView extends ContentView<
  MembershipCardProps,
  object,
  PlainViewModel<MembershipCardProps>,
  MembershipCardViewStyle
> {
  constructor(props: MembershipCardProps) {
    super(props);
    this.bind(new PlainViewModel(this), new MembershipCardViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Without an end date the validity becomes an empty text but keeps its place. If it were left
    // out, space-between would have a single child in the foot and move the discount to the left.
    const endDate = this.props.membership?.endDate;
    return (
      <View style={style.card}>
        <View style={style.logo}>
          {ImageHelper.switchImage(ImageConstants.MEMBERSHIP_LOGO_IN_CARD, "contain")}
        </View>
        <View style={style.foot}>
          <Text allowFontScaling={false} style={style.validity}>
            {endDate
              ? `${binding.translate("membership.validity")} ${DateHelper.changeDate(endDate, false)}`
              : ""}
          </Text>
          <View style={style.discount}>
            <Text allowFontScaling={false} style={style.percentage}>
              10%
            </Text>
            <TranslationView style={style.discountText}>membership.discount</TranslationView>
          </View>
        </View>
      </View>
    );
  }
}

class MembershipCardViewStyle extends ContentViewStyle {
  /**
   * Must stay above the fields that use it: class fields are set from top to bottom, and validity
   * and discountText read it while the object is being built.
   */
  private readonly ink = readable("white", ColorConstants.COLOR_APP);
  card: ViewStyle = {
    alignSelf: "center",
    justifyContent: "space-between",
    width: ResponsiveHelper.getWidth(90),
    height: ResponsiveHelper.getHeight(28),
    padding: 20,
    borderRadius: 25,
    backgroundColor: ColorConstants.COLOR_APP,
  };
  /**
   * Takes the height that the foot leaves free, up to 120.
   */
  logo: ViewStyle = { flex: 1, width: 220, maxHeight: 120 };
  foot: ViewStyle = { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" };
  validity: TextStyle = kitText("MEDIUM", 10, this.ink);
  discount: ViewStyle = { alignItems: "center" };
  /**
   * Starts from COLOR_BUTTON_SEEALL instead of white, so the number can stand out from the other
   * texts; readable judges it against the same ground.
   */
  percentage: TextStyle = kitText(
    "BOLD",
    35,
    readable(ColorConstants.COLOR_BUTTON_SEEALL, ColorConstants.COLOR_APP),
  );
  discountText: TextStyle = kitText("MEDIUM", 12, this.ink);
}
