/*
 * Draws the first page of the vote popup: a title, a description, two cards side by side and a
 * close button. It decides nothing itself: the taps go to the handlers that the popup passes in,
 * where a yes leads on to the store and a no to the feedback page.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { ButtonView, TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageHelper, type ImageValue } from "../../Common/Pictures/ImageHelper";
import { POPUP_TITLE } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { PopupVoteForAppViewStyle } from "./PopupVoteForAppViewStyle";

interface VotePageProps {
  width: number;
  handleYes: () => void;
  handleNo: () => void;
  handleClose: () => void;
}

export class VoteForAppVotePage extends ContentView<
  VotePageProps,
  object,
  PlainViewModel<VotePageProps>,
  PopupVoteForAppViewStyle
> {
  constructor(props: VotePageProps) {
    super(props);
    this.bind(new PlainViewModel(this), new PopupVoteForAppViewStyle(this));
  }

  /**
   * Only this page's heading carries POPUP_TITLE; the feedback page's has no id, so the two pages
   * do not share one.
   */
  render() {
    const { style } = this;
    const { width, handleYes, handleNo, handleClose } = this.props;
    return (
      <View style={[style.page, { width }]}>
        <View id={POPUP_TITLE} role="heading">
          <TranslationView upperCase style={style.title}>
            popup.voteforapp.vote.title
          </TranslationView>
        </View>
        <TranslationView style={style.description}>popup.voteforapp.vote.desc</TranslationView>
        <View style={style.row}>
          {this.card(ImageConstants.VOTEFORAPP_YES, "popup.voteforapp.yes", handleYes)}
          {this.card(ImageConstants.VOTEFORAPP_NO, "popup.voteforapp.no", handleNo)}
        </View>
        <CloseButtonView onPress={handleClose} />
      </View>
    );
  }

  /**
   * Builds one of the two answers. The button itself is transparent and carries just the side
   * margins, while the white box with its shadow is a child, so the margins lie outside the
   * visible card. Both cards together take 284 points: twice 126 plus four margins of 8.
   */
  private card(image: ImageValue, label: string, onPress: () => void) {
    const { style } = this;
    return (
      <ButtonView
        animation="Bounce"
        borders="None"
        backgroundColor="transparent"
        style={style.beside}
        isLoading={false}
        handleClick={onPress}
      >
        <View style={style.card}>
          <View style={style.picture}>{ImageHelper.switchImage(image, "contain")}</View>
          <TranslationView style={style.label}>{label}</TranslationView>
        </View>
      </ButtonView>
    );
  }
}
