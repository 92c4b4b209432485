/*
 * Holds the styles and building blocks from which the cards are put together. The parts take a
 * view model and a style of the base types, so a card with subclasses of both can use them, and a
 * press runs the subclass's own method. CardBody chooses between the offers it is given and the
 * invitation to the loyalty programme. Accepting there changes the consent that the page follows,
 * and the next render brings the offers.
 */
import { ContentViewStyle } from "framework";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { isShortPhone } from "../../Common/Helpers/isShortPhone";
import { ButtonConstants } from "../../Common/Registries/ButtonConstants";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { LockProgressView } from "../../Common/Widgets/LockProgressView";
import type { BenefitDetailCardViewModel } from "./BenefitDetailCardViewModel";

// What the cards of both versions share.

export const CODE_BOX = 140;

export class CardStyle extends ContentViewStyle {
  /**
   * Has to stand before the other text styles: fields are set in order, and those below spread
   * this one.
   */
  protected text: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
    textAlign: "center",
  };
  card: ViewStyle = { flex: 1, paddingHorizontal: 6, paddingTop: 20 };
  /**
   * Growing to at least the height of the scroll view leaves free space under short texts, which
   * the automatic margin of the invitation needs to move to the bottom. Longer texts still scroll.
   */
  content: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    gap: isShortPhone() ? 8 : 12,
    padding: isShortPhone() ? 10 : 16,
  };
  title: TextStyle = {
    ...this.text,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: isShortPhone() ? 18 : 20,
  };
  description: TextStyle = { ...this.text, lineHeight: 20 };
  codeBox: ViewStyle = { width: CODE_BOX, height: CODE_BOX, alignItems: "center", justifyContent: "center" };
  decoy: ViewStyle = { opacity: 0.1 };
  /**
   * Has no offsets, so the centring of the code box also places the lock in the middle, on top of
   * the code.
   */
  overCode: ViewStyle = { position: "absolute" };
  underlined: TextStyle = { ...this.text, textDecorationLine: "underline" };
  invitation: TextStyle = { ...this.text, marginTop: "auto", color: ColorConstants.BENEFIT_NON_LOYALTY_TXT };
  /**
   * The minimum wins on low cards: with a height of 400, 10% would be 40, so the foot gets 56.
   * With 700 it gets 70.
   */
  foot: ViewStyle = { height: "10%", minHeight: 56, alignItems: "center", justifyContent: "center" };
}

interface PartProps {
  binding: BenefitDetailCardViewModel;
  style: CardStyle;
}

/** The texts, and under them what the card offers. Members who refuse the loyalty programme are invited instead. */
export function CardBody({ binding, style, children }: PartProps & { children: ReactNode }) {
  // The children are already built by the caller. Without consent they are only not mounted.
  const { object, isLoyalty } = binding.props();
  return (
    <ScrollView contentContainerStyle={style.content}>
      <Text role="heading" style={style.title}>
        {object.title}
      </Text>
      <Text style={style.description}>{object.description}</Text>
      {isLoyalty ? children : <ConsentInvitation binding={binding} style={style} />}
    </ScrollView>
  );
}

export const CardFoot = ({ binding, style }: PartProps) => (
  <View style={style.foot}>
    <CloseButtonView onPress={() => binding.onPressItem()} />
  </View>
);

export const CardLock = ({ coins }: { coins?: number }) => (
  <LockProgressView borderWidth={6} sizeRound={43} sizeLock={29} coins={coins} />
);

interface CardButtonProps {
  title?: string;
  onPress: () => void;
  reverse?: boolean;
  isLoading?: boolean;
}

/**
 * The content centres its items, which would shrink a button to its title, so the wrapper
 * stretches to the full width.
 */
export const CardButton = (props: CardButtonProps) => (
  <View style={styles.wide}>
    <GenericButtonView {...props} rounded={RoundedConstants.ROUNDED_INPUT} />
  </View>
);

/**
 * The check comes first, as title() can be undefined for a booster that has no button.
 */
export function BoosterButton({ binding }: Pick<PartProps, "binding">) {
  if (!binding.shouldShowButton()) return null;
  const { BENEFIT_BUTTON_IS_REVERSE } = ButtonConstants;
  return (
    <CardButton
      title={binding.title()}
      reverse={BENEFIT_BUTTON_IS_REVERSE}
      onPress={() => binding.navigation()}
    />
  );
}

/**
 * A fragment, so that the text is a direct child of the scrolled content and its automatic margin
 * takes effect there.
 */
const ConsentInvitation = ({ binding, style }: PartProps) => (
  <>
    <TranslationView style={style.invitation}>details.locked.acceptterms</TranslationView>
    <CardButton title={binding.nonLoyaltyButtonText()} onPress={() => binding.handleShowOptins()} />
  </>
);

const styles = StyleSheet.create({ wide: { alignSelf: "stretch" } });
