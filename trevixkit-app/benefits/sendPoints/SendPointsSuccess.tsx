/*
 * Draws the page that follows a gift that has gone: a logo, a heading, a description, the balance
 * and a button back. It keeps no state of its own, and its button calls the closePopup handed in
 * by its owner.
 */
import { ContentView } from "framework";
import { PointsHelpers } from "platform-client";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { POPUP_TITLE } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { SendPointsSuccessStyle } from "./SendPointsStyles";

interface SuccessProps {
  closePopup: () => void;
}

export class SendPointsSuccess extends ContentView<
  SuccessProps,
  object,
  PlainViewModel<SuccessProps>,
  SendPointsSuccessStyle
> {
  constructor(props: SuccessProps) {
    super(props);
    this.bind(new PlainViewModel(this), new SendPointsSuccessStyle(this));
  }

  /**
   * The balance is read while drawing, so the order of steps in the view model's
   * handleSuccessSendPoints matters: it awaits the fresh profile first and shows this page after.
   * A balance that is null or undefined is drawn as 0.
   */
  render() {
    const { binding, style } = this;
    return (
      <>
        <View style={style.thanks}>
          <Icon of={ImageConstants.SEND_POINT_LOGO} size={100} />
          <Text id={POPUP_TITLE} role="heading" style={style.title}>
            {binding.translate("popup.sendpoints.success.title")}
          </Text>
          <TranslationView style={style.description}>popup.sendpoints.success.desc</TranslationView>
          {VersionHelper.getCoins(false, "big", PointsHelpers.getPoints() ?? 0, true)}
        </View>
        <GenericButtonView
          title={binding.translate("popup.sendpoints.back")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          style={style.button}
          onPress={this.props.closePopup}
        />
      </>
    );
  }
}
