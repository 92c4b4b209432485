/*
 * Draws one card of the wallet: a picture on top and, below it, the name and a white panel with
 * the QR code and the lines of either a ticket or a membership. A card that expires soon gets a
 * button stretched behind its content; the words let taps fall through to it, while the picture
 * box keeps its own. Whether the card is the active one shows only in the border, which fades.
 * Sizes derive from the window's height, read once when the module loads, while the theme's
 * colours are read at each drawing.
 */
import { Picture } from "device/picture";
import { useEffect, useState } from "react";
import { Animated, Dimensions, Pressable, StyleSheet, Text, View } from "react-native";
import { QRCodeView } from "trevixkit-app";
import { onNativeDriver, TranslationView } from "velmora-ui";
import { warningPicture } from "../../assets";
import { MemberDrawing } from "../../assets/drawings";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { plainText, titleText } from "../../Common/parkText";
import { birthLine } from "../passTexts";
import { TranslationHelper } from "../TranslationHelper";
import type { WalletCard } from "./walletCards";

interface PassCardProps {
  /**
   * Its `isTicket` picks the lines under the code. `walletCards` never marks a ticket as
   * `expiredSoon`, so the button and the warning picture come up for memberships alone.
   */
  item: WalletCard;
  /**
   * Reaches nothing but the border; the button does not depend on it.
   */
  isActive: boolean;
  /** A tap on a card that is about to expire, beside its picture. */
  onClick: () => void;
}

const { translate } = TranslationHelper;

/**
 * Uses components and styles declared as constants further down. That works because the body first
 * runs when the card is drawn, after the whole module has been evaluated.
 */
export function PassCard({ item, isActive, onClick }: PassCardProps) {
  return (
    <View role="group" aria-label={item.name} style={styles.card}>
      {item.expiredSoon && (
        <Pressable
          role="button"
          aria-label={translate("ExpireSoon")}
          onPress={onClick}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.pictureBox}>
        {item.pictureUrl ? (
          <Picture source={item.pictureUrl} style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.noPicture]}>
            <MemberDrawing width={56} height={56} fill={AppStyleManager.current.PRIMARY_COLOR} />
          </View>
        )}
      </View>
      {/* Taps go through to the button behind, while a screen reader still finds every line. */}
      <View style={styles.words} pointerEvents="none">
        <BarredTitle style={styles.title}>{item.name}</BarredTitle>
        <View style={styles.holder}>
          <ActiveBorder isActive={isActive} />
          <View style={styles.code}>
            <QRCodeView value={item.code} size={WINDOW * 0.12} />
          </View>
          {item.isTicket ? <TicketLines item={item} /> : <MembershipLines item={item} />}
          <Text style={plainText(11, { fontWeight: "700" })} allowFontScaling={false}>
            {item.code}
          </Text>
          {item.expiredSoon && (
            <Picture source={warningPicture} style={styles.warning} contentFit="contain" />
          )}
        </View>
      </View>
    </View>
  );
}

const TicketLines = ({ item }: { item: WalletCard }) => (
  <>
    <TranslationView style={plainText(SMALL)}>member.pass.expireon</TranslationView>
    <Text style={plainText(LARGE, { fontWeight: "600" })} allowFontScaling={false}>
      {item.ExpirationDate}
    </Text>
  </>
);

/**
 * An empty `birthDate` drops its line altogether, so a parking card shows no bare age.
 */
const MembershipLines = ({ item }: { item: WalletCard }) => (
  <>
    <Text style={[plainText(SMALL), styles.centred]} allowFontScaling={false}>
      {`${translate("member.box.memberPass")} (${translate("member.pass.expire")}: ${item.ExpirationDate})`}
    </Text>
    {item.expiredSoon && (
      <TranslationView style={[plainText(SMALL), styles.alarm]}>ExpireSoon</TranslationView>
    )}
    <Text style={[titleText(LARGE), styles.centred]} allowFontScaling={false}>
      {item.lastName}
    </Text>
    {item.birthDate !== "" && (
      <Text style={plainText(SMALL)} allowFontScaling={false}>
        {birthLine(item.birthDate, item.Age)}
      </Text>
    )}
  </>
);

/**
 * The opacity starts at 0, so a card that is active from its first drawing fades in as well. The
 * border fills the panel and comes first in it, which leaves the code and the text drawn over it.
 */
function ActiveBorder({ isActive }: { isActive: boolean }) {
  // The initialiser runs once, so every later drawing animates the same value instead of jumping
  // back to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isActive ? 1 : 0,
      duration: 300,
      useNativeDriver: onNativeDriver,
    });
    fade.start();
    // Runs before the next fade and when the card goes away, so two fades never pull at the same
    // value.
    return () => fade.stop();
  }, [isActive, opacity]);
  const borderColor = AppStyleManager.current.GRADIANT_START_COLOR;
  return <Animated.View style={[styles.border, { borderColor, opacity }]} />;
}

/**
 * Does not follow a later change of the window's size.
 */
const WINDOW = Dimensions.get("window").height;
/**
 * At a height of 640 the picture starts from 640 * 0.19, about 122, and the text is 11 and 18. At
 * 800 it starts from 192, with text of 13 and 24. A height of exactly 700 takes the larger set.
 */
const [SMALL, LARGE, GAP, PICTURE] = WINDOW < 700 ? [11, 18, 8, 0.19] : [13, 24, 14, 0.24];
const SHADOW = "0 2px 8px rgba(0, 0, 0, 0.12)";

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: GAP,
    paddingVertical: GAP,
  },
  /** It gives way to what must be read. */
  pictureBox: {
    flexBasis: WINDOW * PICTURE,
    flexShrink: 1,
    aspectRatio: 1,
    padding: 5,
    borderRadius: 22,
    backgroundColor: "white",
    boxShadow: SHADOW,
  },
  picture: { flex: 1, borderRadius: 18 },
  noPicture: { alignItems: "center", justifyContent: "center", backgroundColor: "#F1ECDF" },
  words: { alignSelf: "stretch", gap: GAP },
  /** Where there is room, its ends stay out of the strip that shows of a neighbour. */
  title: { paddingHorizontal: WINDOW < 700 ? 0 : 26, fontSize: LARGE - 4 },
  holder: {
    alignItems: "center",
    gap: 2,
    padding: GAP,
    borderRadius: 22,
    backgroundColor: "white",
    boxShadow: SHADOW,
  },
  border: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: 22 },
  /** A reader needs white all round the code. */
  code: { marginTop: 4, marginBottom: 10 },
  centred: { textAlign: "center" },
  alarm: { color: "#C0392B", fontWeight: "600", textAlign: "center" },
  warning: { position: "absolute", top: 12, right: 12, width: 34, height: 34 },
});
