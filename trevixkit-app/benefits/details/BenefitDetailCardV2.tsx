/*
 * Draws one card of the details page: the picture, the price, the texts with the offers under
 * them, and a foot that closes it. render() builds offer(), which in turn builds renderQR(), and
 * hands the result to CardBody, which shows it only to a user who has accepted the loyalty
 * programme. The bound view model answers most questions of what to show. The code arrives as a
 * prop, so an unlocked card first shows the loading sign and a later render puts the QR code in
 * its place.
 */
import { ContentView } from "framework";
import { GuestHelper } from "platform-client";
import { Text, View, type ViewStyle } from "react-native";
import { isShortPhone } from "../../Common/Helpers/isShortPhone";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { QRCodeView } from "../../Common/Widgets/QRCodeView";
import { type BenefitCardPropsV2, BenefitDetailCardViewModelV2 } from "./BenefitDetailCardViewModelV2";
import { BoosterButton, CardBody, CardButton, CardFoot, CardLock, CardStyle } from "./CardParts";

/** One benefit, which can also be taken to an order, or played if it is a voucher. */
export class BenefitDetailCardV2 extends ContentView<
  BenefitCardPropsV2,
  object,
  BenefitDetailCardViewModelV2,
  BenefitDetailCardV2Style
> {
  constructor(props: BenefitCardPropsV2) {
    super(props);
    this.bind(new BenefitDetailCardViewModelV2(this), new BenefitDetailCardV2Style(this));
  }

  /**
   * A price of 0 is drawn too, because displayPoints() tests the type of the points and not their
   * value.
   */
  render() {
    const { binding, style } = this;
    const { object } = this.props;
    return (
      <View style={style.card}>
        <View style={style.panel}>
          <View style={style.picture}>{ImageHelper.switchImage(binding.getImage())}</View>
          {binding.displayPoints() && (
            <View style={style.price}>{VersionHelper.getCoinsInDetailsView(object.points ?? 0)}</View>
          )}
          <CardBody binding={binding} style={style}>
            {this.offer()}
          </CardBody>
        </View>
        <CardFoot binding={binding} style={style} />
      </View>
    );
  }

  /**
   * Runs even when CardBody then leaves the result out, so nothing here may have a side effect.
   * The login and the game button exclude each other: a guest sees the first, a member with a
   * voucher the second.
   */
  private offer() {
    const { binding } = this;
    const isGuest = GuestHelper.getGuest();
    return (
      <>
        {binding.displayQrCode() && this.renderQR()}
        <BoosterButton binding={binding} />
        {isGuest && (
          <CardButton
            title={binding.translate("popup.connect.description.button")}
            onPress={() => binding.onPressLogin()}
          />
        )}
        {!isGuest && this.props.category === "vouchers" && (
          <CardButton
            title={binding.translate(binding.getTextButton())}
            isLoading={binding.game.isBusy}
            onPress={() => binding.game.openPopupScratch()}
          />
        )}
      </>
    );
  }

  private renderQR() {
    const { binding, style } = this;
    const { object, code } = this.props;
    const order = (key: string) => (
      <CardButton title={binding.translate(key)} onPress={() => binding.handleRedirectToClickAndCollect()} />
    );
    // Comes before the loading and lock checks, so a code with a translation key replaces the QR
    // code, the lock and the text under them with one button.
    if (code?.translationKey) return order(code.translationKey);
    // The page asks for a code only when its card rests in the centre, so a neighbour can stay in
    // this state until the user moves to it.
    if (binding.isLoadingUUID()) return <View style={style.codeBox}>{SettingConstants.LOADING}</View>;
    // Guests do not get this far, as displayQrCode() is false for them. When locked, uuid() gives
    // the decoy, so the faint code under the lock holds nothing of the benefit.
    const isLock = binding.isLock();
    return (
      <>
        <View style={style.codeBox}>
          <View aria-hidden={isLock} style={[style.codeFrame, isLock && style.decoy]}>
            <QRCodeView value={binding.uuid()} size={100} />
          </View>
          {isLock && (
            <View style={style.overCode}>
              <CardLock coins={object.points} />
            </View>
          )}
        </View>
        <Text style={style.description}>{binding.getBottomText()}</Text>
        {binding.displayButtonRedirect() && order("detailsitem.redirect")}
      </>
    );
  }
}

class BenefitDetailCardV2Style extends CardStyle {
  panel: ViewStyle = {
    flex: 1,
    borderRadius: RoundedConstants.BORDER_RADIUS_SMALL,
    backgroundColor: ColorConstants.BACKGROUND_DETAIL_COLOR,
    boxShadow: `0 0 8px rgba(0, 0, 0, ${SettingConstants.USE_SHADOW_EVERYWHERE_IN_SETTINGS ? 0.15 : 0.05})`,
    borderWidth: 1,
    borderColor: "#0000001A",
    overflow: "hidden",
  };
  picture: ViewStyle = { height: isShortPhone() ? "22%" : "30%", pointerEvents: "none" };
  /**
   * The negative margin pulls the pill over the picture: of its height of 45, 30 lie on the
   * picture and 15 below it. A radius of 23, just over half the height, makes the ends round.
   */
  price: ViewStyle = {
    alignSelf: "center",
    minWidth: 110,
    height: 45,
    alignItems: "center",
    justifyContent: "center",
    marginTop: -30,
    paddingHorizontal: 12,
    borderRadius: 23,
    backgroundColor: ColorConstants.BG_COINS_INDICATOR,
    boxShadow: "0 2px 6px #00000020",
  };
  /**
   * The code of 100 and the padding of 10 on both sides make 120, which leaves 10 free on each
   * side in a code box of 140.
   */
  codeFrame: ViewStyle = { padding: 10, backgroundColor: "white", boxShadow: "0 2px 6px #00000020" };
}
