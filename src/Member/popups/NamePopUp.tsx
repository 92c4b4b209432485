/*
 * Shows two faces of one popup: a form for the names on a card and, after the link has succeeded,
 * the card itself. Typing and choosing go straight to the view model, which keeps them in the
 * state, and the form shows what is stored there. Validating checks the entries and calls the
 * service; its answer sets the state that swaps the form for the card. A refusal leaves the form
 * and its entries in place.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { MemberCardBox } from "../../Common/Components/MemberCardBox";
import { TextButton } from "../../Common/Components/TextButton";
import { Veil } from "../../Common/Components/Veil";
import type { MemberCard } from "../../Services/MemberCardService";
import { ChoiceBox } from "../ChoiceBox";
import { NameField } from "../NameField";
import { NamePopUpStyle } from "./NamePopUpStyle";
import { type NamePopUpState, NamePopUpViewModel } from "./NamePopUpViewModel";

export interface NamePopUpProps {
  /** All that the scanner has read. */
  cardId: string;
}

/** Asks for the names on a scanned card, and shows the card once the platform has linked it. */
export class NamePopUp extends ContentView<
  NamePopUpProps,
  NamePopUpState,
  NamePopUpViewModel,
  NamePopUpStyle
> {
  constructor(props: NamePopUpProps) {
    super(props);
    this.bind(new NamePopUpViewModel(this), new NamePopUpStyle(this));
  }

  render() {
    const { showMemberCard, user } = this.state;
    // The view model sets both at once; asking for the user too gives the card a value that can't
    // be undefined.
    return showMemberCard && user ? this.card(user) : this.form();
  }

  private form() {
    const { binding, style } = this;
    const { lastName, firstName, isLoading } = this.state;
    const title = binding.translate("namePopUp.enterInformation");
    return (
      <DimmedCard name={title} onClose={() => binding.closePopUp()}>
        <BarredTitle>{title}</BarredTitle>
        <TranslationView style={style.text}>namePopUp.message</TranslationView>
        <View style={style.fields}>
          <NameField
            title="generic.lastname.title"
            value={lastName}
            returnKeyType="done"
            onChange={(text) => binding.handleLastNameChanged(text)}
          />
          <NameField
            title="generic.firstname.title"
            value={firstName}
            returnKeyType="done"
            onChange={(text) => binding.handleFirstNameChanged(text)}
          />
        </View>
        <View role="radiogroup" style={style.options}>
          {this.option("popup.ask.name.linktome", true)}
          {this.option("popup.ask.name.donotlinktome", false)}
        </View>
        <TextButton text="validate" isBusy={isLoading} onPress={() => binding.validate()} />
      </DimmedCard>
    );
  }

  /**
   * The strict comparison matters: before a choice linkToMe is undefined, which equals neither
   * true nor false, so no option is selected. A press on the second stores false, and then only
   * that one matches.
   */
  private option(key: string, isMine: boolean) {
    const { binding } = this;
    return (
      <ChoiceBox
        text={binding.translate(key)}
        width="100%"
        selected={this.state.linkToMe === isMine}
        handleClick={() => binding.setLinkCardToMe(isMine)}
      />
    );
  }

  private card(user: MemberCard) {
    const { binding, style } = this;
    return (
      <Veil name={user.Name} onClose={() => binding.closePopUp()} style={style.linked}>
        <MemberCardBox user={user} />
        <TextButton text="member.box.discoverPage" onPress={() => binding.navigateToMember()} />
      </Veil>
    );
  }
}
