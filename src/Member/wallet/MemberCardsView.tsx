/*
 * Shows the member's cards in a carousel, or in its place a spinner, an error or a hint to link a
 * pass. The view model loads the cards and keeps the index of the one in front; the carousel
 * starts at that index and reports where it comes to rest. When the cards change, the view model
 * looks the shown one up again by its id, so the index follows it.
 */
import { ContentView } from "framework";
import { createRef } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { CardCarousel } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { BackPill } from "../../Common/Components/BackPill";
import { TitleBar } from "../../Common/Components/BarredTitle";
import { Spinner } from "../../Common/Components/Spinner";
import { type MemberCardsState, MemberCardsViewModel } from "./MemberCardsViewModel";
import { MemberCardsViewStyle } from "./MemberCardsViewStyle";
import { PassCard } from "./PassCard";

/** The wallet: every ticket and card with the code that opens the gate. */
export class MemberCardsView extends ContentView<
  object,
  MemberCardsState,
  MemberCardsViewModel,
  MemberCardsViewStyle
> {
  private readonly carousel = createRef<View>();
  /**
   * One function for the life of the view, so the carousel gets the same onRest at each render. It
   * reads the binding when called, as none is bound yet when this field is filled.
   */
  private readonly settle = (index: number) => this.binding.onSnapToItem(index);

  constructor(props: object) {
    super(props);
    this.bind(new MemberCardsViewModel(this), new MemberCardsViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <ScrollView contentContainerStyle={style.content}>
          <View style={style.cards}>{this.cards()}</View>
          <Pressable role="link" hitSlop={10} onPress={() => binding.navigateToMembers()} style={style.link}>
            <TranslationView style={style.linkText}>members.CTAToPass</TranslationView>
            <TitleBar />
          </Pressable>
        </ScrollView>
        <BackPill onPress={() => binding.back()} />
      </View>
    );
  }

  private cards() {
    const { binding, style } = this;
    const { isLoading, hasFailed, hasQrCode, cards, index } = this.state;
    if (isLoading) return <Spinner />;
    // The flag tells a failed request from an account without cards; a signed-out visitor gets the
    // hint.
    if (!hasQrCode) {
      return (
        <TranslationView style={style.notice}>
          {hasFailed ? "generic.error" : "members.linkpass"}
        </TranslationView>
      );
    }
    // In the render that mounts the carousel the ref is still null, so no card is active; from the
    // next one on, the card at index is.
    const active = this.carousel.current ? index : undefined;
    return (
      <View ref={this.carousel} style={style.carousel}>
        <CardCarousel
          // One card less moves the others: it begins anew on the one that was shown.
          key={cards.length}
          count={cards.length}
          firstPlace={index}
          width={style.cardWidth}
          sideScale={0.86}
          onRest={this.settle}
          card={(place) => (
            <PassCard
              item={cards[place]}
              isActive={place === active}
              onClick={() => binding.navigateToPassSoonExpired()}
            />
          )}
        />
      </View>
    );
  }
}
