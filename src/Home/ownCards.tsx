/*
 * Draws the entries that the app itself adds to the home feed: the member's card, the way to the
 * tickets, the linking of a pass and an offer. The components keep no state of their own. Their
 * styles come in through the props, what they tell of the visitor is read from home.state(), and
 * presses that lead to another page go back to methods of the home, which does the navigating.
 */
import { Gradient } from "device/gradient";
import { Picture } from "device/picture";
import { Text, View } from "react-native";
import { LottieView, TranslationView } from "velmora-ui";
import { giftPicture, lionPicture, warningPicture } from "../assets";
import { ClockDrawing, QrCodeDrawing } from "../assets/drawings";
import { GradientButton } from "../Common/Components/GradientButton";
import { MemberCardBox } from "../Common/Components/MemberCardBox";
import type { CardProps } from "./NewsCard";

/**
 * LottieView receives the function itself, so the JSON is imported when the function is called,
 * not when this module loads.
 */
const giftAnimation = async () => (await import("../assets/gift.json")).default;

const GREY = ["#9D9D9D", "#CDCDCD"] as const;

/**
 * Without a user.Name nothing is drawn, even if the feed holds the entry: the feed decides by the
 * visitor's card, this component by the name in the home's state.
 */
export function MemberCard({ home, style }: CardProps) {
  const { user } = home.state();
  if (!user.Name) return null;
  return (
    <View style={style.member}>
      <MemberCardBox user={user} displayedOnHP hideValidityDate />
    </View>
  );
}

/** The shortest way from the pocket to the gate. */
export function TicketCard({ home, style }: CardProps) {
  // The QR drawing follows the button as a sibling, so it lies on top where the two overlap. Its
  // pointerEvents "none" lets a press there reach the button.
  return (
    <Gradient colors={GREY} to="bottom right" style={[style.card, style.ticket]}>
      <Picture source={lionPicture} style={style.ticketLion} />
      <TranslationView style={style.ticketTitle}>OneDayTicket</TranslationView>
      <View style={style.ticketButton}>
        <GradientButton
          handleOnPress={() => home.navigateToPassList()}
          styleText={[style.buttonText, style.ticketButtonText]}
        >
          <TranslationView>SeeQRCode</TranslationView>
        </GradientButton>
        <View style={style.ticketQrCode} pointerEvents="none">
          <QrCodeDrawing width={18} height={18} />
        </View>
      </View>
    </Gradient>
  );
}

export function LinkPassCard({ home, style }: CardProps) {
  return (
    <View style={[style.card, style.dark]}>
      <Picture source={warningPicture} style={style.darkPicture} />
      <TranslationView style={style.darkText}>homePage.CTA.LinkMyPassText</TranslationView>
      <GradientButton
        handleOnPress={() => home.navigateToMemberPass()}
        styleButton={style.darkButton}
        styleText={style.buttonText}
      >
        <TranslationView>homePage.CTA.LinkMyPass</TranslationView>
      </GradientButton>
    </View>
  );
}

/** A ticket can become an annual pass. The offer has no page yet, nor a price and an end of its own. */
export function GiftCard({ style }: CardProps) {
  // The dark styles and the button's text are shared with LinkPassCard: changing one of them
  // alters both cards.
  return (
    <View style={[style.card, style.dark]}>
      <Picture source={giftPicture} style={style.darkPicture} />
      <View style={style.gift}>
        <LottieView source={giftAnimation} width={165} height={165} loop />
        <View style={style.giftTexts}>
          <TranslationView style={style.darkText}>homePage.gift.convert</TranslationView>
          <TranslationView style={style.darkText}>homePage.gift.annualPass</TranslationView>
          <Text style={style.price}>59 €</Text>
        </View>
      </View>
      <GradientButton handleOnPress={() => {}} styleButton={style.darkButton} styleText={style.buttonText}>
        <TranslationView>homePage.gift.activePromotion</TranslationView>
      </GradientButton>
      <View style={style.expiry}>
        <ClockDrawing width={18} height={18} fill="white" />
        <Text style={style.darkText}>
          <TranslationView>homePage.gift.expire</TranslationView> 10:15:55
        </Text>
      </View>
    </View>
  );
}
