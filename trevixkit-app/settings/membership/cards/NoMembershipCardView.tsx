/*
 * Fills the cards page while the member has no card, with a picture, a line of text and a button
 * that opens the pop-up for a code. The callback from the props passes unchanged through the view
 * model to addCardPopup, so the owner of the list reads it again, not this view.
 */
import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { Icon } from "../../../Common/Pictures/Icon";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { FlexPageStyle } from "../../../Common/Widgets/FlexPageStyle";
import { addCardPopup } from "./AddMembershipCardPopup";

interface NoCardProps {
  /** A card has been added. */
  onCloseSucces: () => void;
}

/** Stands where the member has no card yet, with the way to add one. */
export class NoMembershipCardView extends ContentView<
  NoCardProps,
  object,
  NoMembershipCardViewModel,
  FlexPageStyle
> {
  constructor(props: NoCardProps) {
    super(props);
    this.bind(new NoMembershipCardViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { binding } = this;
    // On a low phone the picture gives way to the button.
    const height = Math.min(350, ResponsiveHelper.getHeight(42));
    // Where getHeight(42) gives 300 the picture is 300 high, and where it gives 400 it stops at
    // 350.
    return (
      <View style={[this.style.page, styles.centred]}>
        <Icon of={ImageConstants.MEMBERSHIP_LOGO} size={250} height={height} />
        <TranslationView style={[kitText("MEDIUM", 18), styles.text]}>membership.nocard</TranslationView>
        <GenericButtonView
          rounded
          title={binding.translate("membership.add.card")}
          onPress={() => binding.showAddCard()}
        />
      </View>
    );
  }
}

class NoMembershipCardViewModel extends PlainViewModel<NoCardProps> {
  showAddCard() {
    // The callback is read from the props at the press, so it is the one from the latest render.
    this.showPopUp(addCardPopup(this.props().onCloseSucces));
  }
}

/**
 * In the array of styles centred comes after the page style and wins where both set the same
 * property.
 */
const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center", gap: 25 },
  text: { textAlign: "center" },
});
