/*
 * Draws a member's card on the park gradient, with a photo standing over its upper edge when there
 * is one. On the home it adds one or two buttons below, which the view model turns into
 * navigation. Render settles whether there is a photo, and that answer steers the room above, the
 * padding and the place of the validity date.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import type { ReactElement } from "react";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { lionPicture } from "../../assets";
import { ArrowDrawing, LinkDrawing, MemberDrawing, QrCodeDrawing } from "../../assets/drawings";
import type { CardHolder } from "../../Services/MemberCardService";
import { AppStyleManager } from "../AppStyleManager";
import { MemberCardBoxStyle } from "./MemberCardBoxStyle";
import { MemberCardBoxViewModel } from "./MemberCardBoxViewModel";
import { ParkGradient } from "./ParkGradient";

export interface MemberCardBoxProps {
  user: CardHolder;
  /** On the home it leads to the member's passes, and counts those that still belong to nobody. */
  displayedOnHP?: boolean;
  /**
   * Even without this the line is left out when the date's text is empty.
   */
  hideValidityDate?: boolean;
}

/** A membership drawn as a card. */
export class MemberCardBox extends ContentView<
  MemberCardBoxProps,
  object,
  MemberCardBoxViewModel,
  MemberCardBoxStyle
> {
  constructor(props: MemberCardBoxProps) {
    super(props);
    this.bind(new MemberCardBoxViewModel(this), new MemberCardBoxStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { user, displayedOnHP } = this.props;
    // Undefined counts as 0, and 0 brings neither the button for unlinked passes nor its badge.
    const { numberOfNotLinkedPasses = 0 } = user;
    // Other addresses show no face, but what stands in for one.
    const photo = /person/i.test(user.pictureUrl ?? "") && user.pictureUrl;
    // Here photo is either a filled address or false, never an empty string, which React Native
    // would take for text outside a Text. The disc follows the card because later siblings are
    // drawn on top, and it has to cover the card's upper edge.
    return (
      <View style={photo && style.photoRoom}>
        {this.card(Boolean(photo))}
        {photo && (
          <View style={[style.disc, { backgroundColor: AppStyleManager.current.GRADIANT_START_COLOR }]}>
            <Picture source={photo} style={style.photo} contentFit="cover" />
          </View>
        )}
        {displayedOnHP &&
          this.action(<QrCodeDrawing />, "member.box.displayQRCode", () => binding.navigateToMembers())}
        {displayedOnHP &&
          numberOfNotLinkedPasses > 0 &&
          this.action(
            <LinkDrawing />,
            "member.box.linkCard",
            () => binding.navigateToPassList(),
            numberOfNotLinkedPasses,
          )}
      </View>
    );
  }

  /**
   * With a photo the content is pushed down from under the disc, and the validity moves from the
   * top to the foot, where the disc does not reach.
   */
  private card(hasPhoto: boolean) {
    const { style } = this;
    const { user, hideValidityDate } = this.props;
    const { GRADIANT_START_COLOR } = AppStyleManager.current;
    // The lion comes first so that the texts lie over it.
    return (
      <ParkGradient style={[style.card, hasPhoto && style.cardUnderPhoto]}>
        <View style={style.lionField}>
          <Picture source={lionPicture} style={style.lion} />
        </View>
        {!hideValidityDate && Boolean(user.ValidityDateAsString) && (
          <Text
            style={[style.validity, hasPhoto ? style.atTheFoot : style.atTheTop]}
            allowFontScaling={false}
          >
            {this.binding.translate("member.box.validityDate")} : {user.ValidityDateAsString}
          </Text>
        )}
        <Text
          role="heading"
          style={style.name}
          numberOfLines={1}
          adjustsFontSizeToFit
          allowFontScaling={false}
        >
          {user.Name}
        </Text>
        <TranslationView style={style.role}>
          {user.headOfFamily ? "member.box.headOfFamily" : "member.box.member"}
        </TranslationView>
        <View style={style.pill}>
          <MemberDrawing width={18} height={18} fill={GRADIANT_START_COLOR} />
          <TranslationView style={[style.pillText, { color: GRADIANT_START_COLOR }]}>
            member.box.memberPass
          </TranslationView>
        </View>
      </ParkGradient>
    );
  }

  /**
   * Builds both buttons of the home. A count above 0 adds a badge, so 3 shows a 3; the QR code
   * button passes none, and the default of 0 leaves it without.
   */
  private action(drawing: ReactElement, text: string, onPress: () => void, count = 0) {
    const { style } = this;
    return (
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [style.action, pressed && style.pressed]}
      >
        <View style={style.actionIcon}>{drawing}</View>
        <TranslationView style={style.actionText}>{text}</TranslationView>
        <View style={style.arrow}>
          <ArrowDrawing />
        </View>
        {count > 0 && (
          <View style={style.badge}>
            <Text style={style.badgeText} allowFontScaling={false}>
              {count}
            </Text>
          </View>
        )}
      </Pressable>
    );
  }
}
