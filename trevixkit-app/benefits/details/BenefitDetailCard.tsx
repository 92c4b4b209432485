/*
 * Draws one benefit with its picture, price, description and the means to take it. The view model
 * answers what may be shown, the shared card parts draw body, foot, booster button and lock, and
 * this view arranges them. The code itself comes in through the props, and `code` picks between a
 * text, a QR code, a waiting sign and a lock.
 */
import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Pressable, Text, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { isShortPhone } from "../../Common/Helpers/isShortPhone";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { QRCodeView } from "../../Common/Widgets/QRCodeView";
import { CoinsView } from "../coins/CoinsView";
import { type BenefitCardProps, BenefitDetailCardViewModel } from "./BenefitDetailCardViewModel";
import { BoosterButton, CardBody, CardFoot, CardLock, CardStyle, CODE_BOX } from "./CardParts";

/** One benefit: its picture, its price, and the code or the button by which a member takes it. */
export class BenefitDetailCard extends ContentView<
  BenefitCardProps,
  object,
  BenefitDetailCardViewModel,
  BenefitDetailCardStyle
> {
  constructor(props: BenefitCardProps) {
    super(props);
    this.bind(new BenefitDetailCardViewModel(this), new BenefitDetailCardStyle(this));
  }

  /**
   * The price follows the picture and is pulled up over its lower edge by a negative margin.
   * Without the loyalty consent it takes no press.
   */
  render() {
    const { binding, style } = this;
    const { object, isLoyalty } = this.props;
    return (
      <View style={style.card}>
        <View style={style.panel}>
          <View style={style.picture}>{ImageHelper.switchImage(object.image, "contain")}</View>
          <View style={style.lower}>
            {binding.displayPoints() && (
              <CoinsView
                type={isShortPhone() ? "medium" : "big"}
                points={object.points}
                disableOnPress={!isLoyalty}
                style={style.price}
              />
            )}
            <CardBody binding={binding} style={style}>
              {this.offer()}
            </CardBody>
          </View>
        </View>
        <CardFoot binding={binding} style={style} />
      </View>
    );
  }

  /**
   * Stacks whatever applies, from the code down to the link for the stores. The parts don't
   * exclude one another: the view model decides on each separately.
   */
  private offer() {
    const { binding, style } = this;
    const text = binding.getBottomText();
    return (
      <>
        {binding.displayQrCode() && this.code()}
        {text !== "" && <Text style={style.underlined}>{text}</Text>}
        <BoosterButton binding={binding} />
        {binding.showBottomText() && (
          <Pressable role="link" hitSlop={12} onPress={() => binding.handleBottomTextPressed()}>
            <TranslationView style={style.underlined}>coupon.stores.clickhere</TranslationView>
          </Pressable>
        )}
      </>
    );
  }

  /**
   * The order of the checks counts. A coupon with a text in place of a code shows that text even
   * when locked; next comes the setting without QR codes, where only a lock can appear; the QR box
   * is last.
   */
  private code() {
    const { binding, style } = this;
    const { object, code } = this.props;
    const isLock = binding.isLock();
    if (code?.translationKey)
      return <TranslationView style={style.note}>{code.translationKey}</TranslationView>;
    if (!SettingConstants.USE_QR_CODE) {
      return (
        isLock && (
          <View style={style.patch}>
            <CardLock coins={object.points} />
          </View>
        )
      );
    }
    // When locked, the box keeps its content as a backdrop with the lock on top. `aria-hidden`
    // keeps that backdrop from screen readers, which would otherwise offer a code the member can't
    // use yet.
    return (
      <View style={[style.codeBox, style.clear]}>
        <View aria-hidden={isLock} style={isLock && style.decoy}>
          {binding.isLoadingUUID() ? (
            SettingConstants.LOADING
          ) : (
            <QRCodeView value={binding.uuid()} size={CODE_BOX} />
          )}
        </View>
        {isLock && (
          <View style={style.overCode}>
            <CardLock coins={object.points} />
          </View>
        )}
      </View>
    );
  }
}

/**
 * The picture sits 10 inside the panel and rounds its corners by 24 - 10 = 14, so both curves run
 * parallel.
 */
const CORNER = 24;

class BenefitDetailCardStyle extends CardStyle {
  panel: ViewStyle = {
    flex: 1,
    borderRadius: CORNER,
    backgroundColor: ColorConstants.BACKGROUND_DETAIL_COLOR,
    boxShadow: "0 2px 8px #00000026",
    overflow: "hidden",
  };
  /**
   * As high as 65 percent of the width suggests, but capped on a short phone to leave room for the
   * code. It takes no touches.
   */
  picture: ViewStyle = {
    height: ResponsiveHelper.getWidth(65),
    maxHeight: isShortPhone() ? "24%" : undefined,
    marginHorizontal: 10,
    marginTop: 10,
    borderTopLeftRadius: CORNER - 10,
    borderTopRightRadius: CORNER - 10,
    overflow: "hidden",
    pointerEvents: "none",
  };
  /**
   * Fills the panel below the picture.
   */
  lower: ViewStyle = {
    flex: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: ColorConstants.BACKGROUND_DETAIL_COLOR,
  };
  /** Pill and panel are both white. */
  price: ViewStyle = { marginTop: -20, borderRadius: 26, boxShadow: "0 2px 6px #00000020" };
  /** A till needs white around the code. */
  clear: ViewStyle = { marginVertical: 4 };
  /**
   * Builds on `title` from `CardStyle`, which is set by then because the fields of a base class
   * come first.
   */
  note = { ...this.title, marginVertical: 12, fontSize: 16 };
  /**
   * The radius is far larger than the patch, so its ends are fully round at whatever size the lock
   * has.
   */
  patch: ViewStyle = { padding: 5, borderRadius: 1000, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
}
