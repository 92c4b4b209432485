/*
 * Draws the page that ends the linking of a pass: a title, a text, the holder's card and two
 * buttons. The view model turns the page's parameters into the state once, in its constructor.
 * From then on the view reads that state and hands both presses to the view model, which
 * navigates.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { elephantPicture } from "../../assets";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { MemberCardBox } from "../../Common/Components/MemberCardBox";
import { PictureHeader } from "../../Common/Components/PictureHeader";
import { TextButton } from "../../Common/Components/TextButton";
import { parkPictures } from "../../Common/parkPictures";
import { type SuccessfulLinkingState, SuccessfulLinkingViewModel } from "./SuccessfulLinkingViewModel";
import { SuccessfulLinkingViewStyle } from "./SuccessfulLinkingViewStyle";

/** A pass has its beneficiary. */
export class SuccessfulLinkingView extends ContentView<
  object,
  SuccessfulLinkingState,
  SuccessfulLinkingViewModel,
  SuccessfulLinkingViewStyle
> {
  /**
   * The state is set while the view model is built, so it must be bound here, before the first
   * render reads it.
   */
  constructor(props: object) {
    super(props);
    this.bind(new SuccessfulLinkingViewModel(this), new SuccessfulLinkingViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Without a user the card is left out; the texts and both buttons stay.
    const { user } = this.state;
    // The elephant comes first, so what follows is drawn over it.
    return (
      <View style={style.page}>
        <Picture source={elephantPicture} style={style.animal} contentFit="contain" />
        <PictureHeader picture={parkPictures.membersHeader} title={binding.translate("passPage.title")} />
        <ScrollView contentContainerStyle={style.content}>
          <BarredTitle>{binding.translate("passPage.linkPass.success.title")}</BarredTitle>
          <TranslationView style={style.text}>passPage.linkPass.success.text</TranslationView>
          {user && <MemberCardBox user={user} hideValidityDate />}
          <TextButton text="SeeQRCodes" onPress={() => binding.navigateToWallet()} />
          <TextButton
            text="passPage.linkPass.success.link"
            isOutlined
            onPress={() => binding.navigateToPassList()}
          />
        </ScrollView>
      </View>
    );
  }
}
