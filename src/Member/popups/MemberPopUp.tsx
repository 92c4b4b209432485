/*
 * Draws a dimmed card with two ways on: linking a pass by scanning it and, below the bar, either
 * the member page or becoming a member. The card handed in decides which of the latter two is
 * offered. Whether somebody is signed in is checked only on a press, by the view model, which
 * sends a visitor to the sign-in before scanning or joining.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { StyleSheet, Text, View } from "react-native";
import { memberPopUpPicture } from "../../assets";
import { TitleBar } from "../../Common/Components/BarredTitle";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { TextButton } from "../../Common/Components/TextButton";
import type { MemberCard } from "../../Services/MemberCardService";
import { MemberPopUpStyle } from "./MemberPopUpStyle";
import { MemberPopUpViewModel } from "./MemberPopUpViewModel";

export interface MemberPopUpProps {
  /**
   * Only its presence counts here; none of its fields is read.
   */
  userCard?: MemberCard;
}

/** What the middle tab opens. It lies straight on the popup layer, without the frame of other popups. */
export class MemberPopUp extends ContentView<
  MemberPopUpProps,
  object,
  MemberPopUpViewModel,
  MemberPopUpStyle
> {
  constructor(props: MemberPopUpProps) {
    super(props);
    this.bind(new MemberPopUpViewModel(this), new MemberPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Picture and shade come first, so the headings and buttons are drawn over both.
    return (
      <DimmedCard
        name={binding.translate("member.popUp.Title")}
        onClose={() => binding.closePopUp()}
        style={style.card}
      >
        <Picture source={memberPopUpPicture} style={StyleSheet.absoluteFill} />
        <View style={style.shade} />
        {this.title("member.popUp.Title")}
        <TextButton
          text="member.popUp.LinkMyPass"
          isOutlined
          color="white"
          onPress={() => binding.scanCard()}
        />
        <TitleBar isOnDark />
        {this.props.userCard ? (
          <TextButton
            text="member.popUp.navigatetomember"
            style={style.toMember}
            onPress={() => binding.navigateToMemberPage()}
          />
        ) : (
          <>
            {this.title("member.popUp.NotYetMember")}
            <TextButton text="member.popUp.BecomeMember" onPress={() => binding.navigateToLogin()} />
          </>
        )}
      </DimmedCard>
    );
  }

  /**
   * Font scaling is off, so the heading keeps its size whatever text size the device is set to.
   */
  private title(key: string) {
    return (
      <Text role="heading" style={this.style.title} allowFontScaling={false}>
        {this.binding.translate(key)}
      </Text>
    );
  }
}
