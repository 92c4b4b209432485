/*
 * Draws the page that a buyer reaches after paying. Two constant sets of texts and animation stand
 * ready, and render takes one of them by the state's hasBoughtPasses. The bound view model fills
 * that state from the storage and does the navigation, while the bound style gives the measures.
 * Until the storage has answered, the text and the button to the purchase are held back, but the
 * way home is there from the start.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { LottieView, TranslationView } from "velmora-ui";
import { elephantPicture } from "../../assets";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { TextButton } from "../../Common/Components/TextButton";
import { type SuccessfulPurchaseState, SuccessfulPurchaseViewModel } from "./SuccessfulPurchaseViewModel";
import { SuccessfulPurchaseViewStyle } from "./SuccessfulPurchaseViewStyle";

/**
 * Also the set on show while the state is loading, as hasBoughtPasses starts out false.
 */
const forTickets = {
  // Being a function, it imports the JSON only when called, not along with this module.
  animation: async () => (await import("../../assets/tickets-bought.json")).default,
  title: "purchase.success",
  text: "purchase.avaibleInSection",
  button: "SeeTickets",
};

/**
 * It needs the same keys as forTickets, since render takes either one apart in the same way.
 */
const forPasses = {
  animation: async () => (await import("../../assets/passes-bought.json")).default,
  title: "purchase.oneStepLeft",
  text: "purchase.linkPasses",
  button: "members.CTAToPass",
};

/** Thanks the buyer, and leads on to the tickets or to the passes that still want their holders. */
export class SuccessfulPurchaseView extends ContentView<
  object,
  SuccessfulPurchaseState,
  SuccessfulPurchaseViewModel,
  SuccessfulPurchaseViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new SuccessfulPurchaseViewModel(this), new SuccessfulPurchaseViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { hasBoughtPasses, isLoading } = this.state;
    const { animation, title, text, button } = hasBoughtPasses ? forPasses : forTickets;
    return (
      <View style={style.page}>
        <Picture source={elephantPicture} style={style.elephant} contentFit="contain" />
        <ScrollView contentContainerStyle={style.content}>
          <View style={style.animation}>
            <LottieView source={animation} loop width={style.animationSide} height={style.animationSide} />
          </View>
          <BarredTitle>{binding.translate(title)}</BarredTitle>
          {!isLoading && (
            <>
              <TranslationView style={style.text}>{text}</TranslationView>
              <TextButton text={button} onPress={() => binding.navigateToPurchase()} />
            </>
          )}
          <TextButton text="homePage" isOutlined onPress={() => binding.navigateToHome()} />
        </ScrollView>
      </View>
    );
  }
}
