/*
 * Draws the cards of the feed and picks their parts by what each card contains: a picture turns
 * the title white, a null Btn leaves the button out, and the welcome type adds a row of shortcuts.
 * The props are handed on whole from a card to its parts, so that a press ends in the home view
 * model, either in handlePress with the card or in one of the navigation methods. PictureCard
 * shares title and button with NewsCard but sets the picture below the title. No component here
 * keeps a state of its own.
 */
import { HtmlText } from "device/htmlText";
import { Picture } from "device/picture";
import type { ReactNode } from "react";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { RestaurantDrawing, ShowDrawing, StoreDrawing } from "../assets/drawings";
import { GradientButton } from "../Common/Components/GradientButton";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { htmlFont } from "../Common/htmlFont";
import { CardTypes, type FeedCard } from "./feed";
import type { HomeViewModel } from "./HomeViewModel";
import type { HomeViewStyle } from "./HomeViewStyle";

export interface CardProps {
  card: FeedCard;
  home: HomeViewModel;
  style: HomeViewStyle;
}

/** A card that the park wrote: a title, a text and a button, in white on a picture or in dark without one. */
export function NewsCard(props: CardProps) {
  const { card, home, style } = props;
  const isWelcome = card.TypeId === CardTypes.WELCOME;
  // An empty or absent address counts as no picture. The conversion matters: an empty string left
  // of && would itself be rendered into the View, where text may not stand.
  const hasPicture = Boolean(card.ListImageUrl);
  return (
    <View style={[style.card, hasPicture && style.cardWithPicture, isWelcome && style.welcome]}>
      {hasPicture && <Picture source={card.ListImageUrl} style={style.cardPicture} contentFit="cover" />}
      <CardTitle {...props} hasLine={card.TypeId > CardTypes.WELCOME} />
      <CardText {...props} />
      {card.Btn !== null && <CardButton {...props} />}
      {isWelcome && (
        <View style={style.shortcuts}>
          {shortcuts.map(({ text, drawing: Drawing, open }) => (
            <Pressable key={text} role="button" onPress={() => open(home)} style={style.shortcut}>
              <ParkGradient style={style.shortcutBox}>
                <TranslationView style={style.shortcutText}>{text}</TranslationView>
              </ParkGradient>
              <View style={style.shortcutDisc}>
                <ParkGradient style={style.shortcutIcon}>
                  <Drawing fill="white" />
                </ParkGradient>
              </View>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Built once at load, before there is a view model, so each open gets it as an argument. The text
 * is a translation key and also the React key, and so has to be unique in the list.
 */
const shortcuts = [
  {
    text: "filter.Animations",
    drawing: ShowDrawing,
    open: (home: HomeViewModel) => home.navigateToAnimations(),
  },
  { text: "map.filter.shops", drawing: StoreDrawing, open: (home: HomeViewModel) => home.navigateToShops() },
  {
    text: "whereToEat",
    drawing: RestaurantDrawing,
    open: (home: HomeViewModel) => home.navigateToRestaurants(),
  },
];

/** A title over a picture of its own. */
export function PictureCard(props: CardProps) {
  // CardTitle gets a copy of the card with an emptied picture address, because the title stands on
  // the plain ground here and would otherwise turn white. The card itself is untouched and still
  // supplies the picture below.
  const { card, style } = props;
  return (
    <View style={style.card}>
      <CardTitle {...props} card={{ ...card, ListImageUrl: "" }} hasLine />
      <Picture source={card.ListImageUrl} style={style.picture} contentFit="cover" />
      <CardButton {...props} />
    </View>
  );
}

/**
 * The address alone decides how both parts look: with one, the title is white and the line gets
 * its variant for dark ground.
 */
export function CardTitle({ card, style, hasLine }: CardProps & { hasLine: boolean }): ReactNode {
  return (
    <>
      <Text role="heading" style={[style.title, Boolean(card.ListImageUrl) && style.titleOnPicture]}>
        {card.Title}
      </Text>
      {hasLine && <ParkGradient isOnDark={Boolean(card.ListImageUrl)} style={style.line} />}
    </>
  );
}

/**
 * Nothing, a plain Text or an HTML view, depending on the content. A text like "Food & drinks"
 * already takes the HTML way, since an ampersand may begin an entity that a Text would show letter
 * by letter.
 */
function CardText({ card: { Content, TextColor: color }, style }: CardProps) {
  // Without this an empty text would still take up its top margin.
  if (!Content) return null;
  // Most texts are plain, and a page of its own for each would cost the phone dearly.
  if (!/[<&]/.test(Content)) return <Text style={[style.text, { color }]}>{Content}</Text>;
  // React Native styles don't reach into the HTML, so size, line height and the card's colour are
  // said again in CSS.
  const css = `body { font: 14px/1.5 Inter; text-align: center; color: ${color} } p { margin: 0 0 8px }`;
  return (
    <View style={style.html}>
      <HtmlText html={Content} css={css} font={htmlFont} />
    </View>
  );
}

export function CardButton({ card, home, style }: CardProps) {
  // NewsCard leaves the button out when Btn is null, but PictureCard doesn't ask. Its button then
  // gets a no-break space, which keeps the height of a line.
  const label = card.Btn ?? "";
  return (
    <View style={style.buttonPlace}>
      <GradientButton
        handleOnPress={() => home.handlePress(card)}
        styleButton={style.button}
        styleText={style.buttonTextFor(label)}
      >
        {label || "\u00a0"}
      </GradientButton>
    </View>
  );
}
