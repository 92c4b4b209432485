/*
 * Draws the header of a signed-in member: greeting, card tile and a line of description. The view
 * model supplies the greeting and opens the larger code when the tile is pressed. Tile and pop-up
 * both derive the code with `cardCodeOf` from the same user, so they agree.
 */
import { ContentView } from "framework";
import type { User } from "platform-client";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { cardCodeOf } from "../../benefits/card/cardCode";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { HomeHeaderStyle } from "./HomeHeaderStyle";
import { HomeQRCodeTile } from "./HomeQRCodeTile";

interface ConnectedProps {
  /**
   * Required here, though the shared view model allows for none: this header is drawn only once a
   * profile is there.
   */
  user: User;
}

/** The member's header with the loyalty card in its middle. */
export class HomeHeaderConnectedView extends ContentView<
  ConnectedProps,
  object,
  HomeHeaderViewModel<ConnectedProps>,
  HomeHeaderStyle
> {
  constructor(props: ConnectedProps) {
    super(props);
    this.bind(new HomeHeaderViewModel(this), new HomeHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.connected}>
        <Text role="heading" style={[style.title, style.centred]} allowFontScaling={false}>
          {binding.getGreeting()}
        </Text>
        <HomeQRCodeTile number={cardCodeOf(this.props.user)} onPress={binding.showQRCodePopup} />
        <TranslationView style={[style.description, style.centred]}>
          home.header.description.connected
        </TranslationView>
      </View>
    );
  }
}
