/*
 * Shows a guest a title, an invitation and a single button that opens the connect popup. It takes
 * no props and keeps no state of its own. The title and the invitation are translation keys, while
 * the button's label is translated by the view model before it is handed over.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ButtonConstants } from "../../Common/Registries/ButtonConstants";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { HomeHeaderStyle } from "./HomeHeaderStyle";

/** Invites a guest to become a member. */
export class HomeHeaderNotConnectedView extends ContentView<
  object,
  object,
  HomeHeaderViewModel,
  HomeHeaderStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new HomeHeaderViewModel(this), new HomeHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    // `centred` is added here and not in `title`, because the lite header uses the same `title`
    // without centring it.
    return (
      <View style={style.guest}>
        <View role="heading">
          <TranslationView style={[style.title, style.centred]}>
            home.header.title.not.connected
          </TranslationView>
        </View>
        <TranslationView style={style.invitation}>home.header.description.not.connected</TranslationView>
        <GenericButtonView
          title={binding.translate("generic.create.account")}
          reverse={ButtonConstants.HOME_BUTTON_IS_REVERSE}
          onPress={binding.showConnectPopup}
        />
      </View>
    );
  }
}
