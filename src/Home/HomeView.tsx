/*
 * Draws the home from the state of its view model: a header, a fading decoration behind, and a
 * scrolling feed of cards. The first visible card is drawn directly, while the other cards, the
 * foot and the decorations are handed to Later as functions, so that their drawing can wait. A
 * card's type picks its component, which gets the view model and the style along. While isLoading
 * is set, shimmering blocks hold the place of the cards.
 */
import { Picture } from "device/picture";
import { WithInsets } from "device/safeArea";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Animated, Platform, Pressable, ScrollView, View } from "react-native";
import { Shimmer } from "trevixkit-app";
import { BackgroundDecoration, HeaderDecoration, LogoDrawing, SettingsDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { Later } from "../Common/Components/Later";
import { CarouselCard } from "./CarouselCard";
import { CardTypes, type FeedCard } from "./feed";
import { type HomeState, HomeViewModel } from "./HomeViewModel";
import { HomeViewStyle } from "./HomeViewStyle";
import { NewsCard, PictureCard } from "./NewsCard";
import { GiftCard, LinkPassCard, MemberCard, TicketCard } from "./ownCards";

/** Kinds of cards with a look of their own. */
const looks = new Map([
  [CardTypes.PICTURE, PictureCard],
  [CardTypes.RESTAURANTS, CarouselCard],
  [CardTypes.RESORTS, CarouselCard],
  [CardTypes.MEMBER, MemberCard],
  [CardTypes.TICKET, TicketCard],
  [CardTypes.LINK_PASS, LinkPassCard],
  [CardTypes.GIFT, GiftCard],
]);

export class HomeView extends ContentView<object, HomeState, HomeViewModel, HomeViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new HomeViewModel(this), new HomeViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Hidden cards go before the split, or one of them could take the place of the first. From a
    // hidden card, A and B, first is A and others holds B; an empty feed leaves first undefined,
    // and no card is drawn.
    const [first, ...others] = this.state.inspirations.filter(({ Show }) => Show);
    return (
      <View style={style.page}>
        <Later>{() => this.decoration()}</Later>
        <StatusBarOver isDark />
        <WithInsets>{(insets) => this.header(insets?.top)}</WithInsets>
        <ScrollView
          ref={binding.feed}
          overScrollMode="never"
          bounces={false}
          scrollEventThrottle={16}
          onScroll={(event) => binding.handleScroll(event)}
          style={style.feed}
          contentContainerStyle={style.feedContent}
        >
          {this.placeholders()}
          {first && this.card(first)}
          <Later>
            {() => (
              <>
                {others.map((card) => this.card(card))}
                {this.foot()}
              </>
            )}
          </Later>
        </ScrollView>
      </View>
    );
  }

  private decoration() {
    // The opacity is moved by setValue in handleScroll, not through the state, so scrolling does
    // not draw the cards again.
    return (
      <Animated.View
        style={[this.style.decoration, { opacity: this.binding.bgOpacity() }]}
        pointerEvents="none"
      >
        <BackgroundDecoration />
      </Animated.View>
    );
  }

  /** On Android the bar of the system lies over the page. */
  private header(systemBar = 0) {
    const { binding, style } = this;
    // Without insets systemBar is 0 and adds nothing; a bar of 24 pads the header by 24. On iOS
    // the inset is left out, whatever its size.
    return (
      <View style={[style.header, Platform.OS !== "ios" && { paddingTop: systemBar }]}>
        <View style={style.headerDecoration}>
          <Later>{() => <HeaderDecoration />}</Later>
        </View>
        <View style={style.bar}>
          <View style={style.logo} role="img" aria-label="Wildmere">
            <LogoDrawing />
          </View>
          <Pressable
            role="button"
            aria-label={binding.translate("settings.title")}
            onPress={() => binding.navigateToSettings()}
            style={style.settings}
          >
            <SettingsDrawing width={26} height={26} fill="#F7E3AE" />
          </Pressable>
        </View>
      </View>
    );
  }

  private card(card: FeedCard) {
    // A type that has no entry in looks is drawn as a NewsCard, so an unfamiliar kind still shows.
    // The card's id as key lets it keep its component when its neighbours change.
    const Card = looks.get(card.TypeId) ?? NewsCard;
    return <Card key={card.id} card={card} home={this.binding} style={this.style} />;
  }

  private placeholders() {
    if (!this.state.isLoading) return null;
    const { placeholder } = this.style;
    return (
      <View role="progressbar">
        <Shimmer style={[placeholder, { height: 100 }]} />
        <Shimmer style={[placeholder, { height: 208, marginVertical: 40 }]} />
        <Shimmer style={[placeholder, { height: 187 }]} />
      </View>
    );
  }

  private foot() {
    const { isLoading, showBottomImage } = this.state;
    // During loading the foot would stand right under the placeholders and then be pushed down by
    // the cards. endWait clears showBottomImage too, so the foot also stays away after a failed
    // wait.
    if (isLoading || !showBottomImage) return null;
    const { style } = this;
    return (
      <View style={style.foot} pointerEvents="none">
        <Picture
          source={AppStyleManager.current.HOME_BOTTOM_IMAGE}
          style={style.footPicture}
          contentFit="contain"
        />
      </View>
    );
  }
}
