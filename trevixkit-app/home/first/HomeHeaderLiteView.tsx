/*
 * Draws the compact header of a signed-in member: a greeting above a row that sets a card code
 * beside a translated sentence. `isLoyalty` alone picks both halves of that row, so the code and
 * the sentence always agree. With it, the QR tile opens the code popup; without it, a locked
 * picture opens the consent popup. The greeting, the translations and the popups all come from the
 * bound HomeHeaderViewModel.
 */
import { ContentView } from "framework";
import type { User } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { cardCodeOf } from "../../benefits/card/cardCode";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { HomeHeaderStyle } from "./HomeHeaderStyle";
import { HomeQRCodeTile } from "./HomeQRCodeTile";

interface LiteProps {
  user: User;
  isLoyalty: boolean;
}

/** The member's lower header: the loyalty card beside its description, locked without the consent. */
export class HomeHeaderLiteView extends ContentView<
  LiteProps,
  object,
  HomeHeaderViewModel<LiteProps>,
  HomeHeaderStyle
> {
  constructor(props: LiteProps) {
    super(props);
    this.bind(new HomeHeaderViewModel(this), new HomeHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { user, isLoyalty } = this.props;
    // One key serves twice: as the visible sentence, and as the spoken label of the locked
    // picture, which has no text of its own for a screen reader.
    const description = isLoyalty
      ? "home.header.description.connected"
      : "home.header.description.nonloyalty";
    return (
      <View style={style.lite}>
        <Text role="heading" style={style.title} allowFontScaling={false}>
          {binding.getGreeting()}
        </Text>
        <View style={style.row}>
          {isLoyalty ? (
            <HomeQRCodeTile number={cardCodeOf(user)} onPress={binding.showQRCodePopup} />
          ) : (
            <Pressable
              role="button"
              aria-label={binding.translate(description)}
              style={style.lockedCode}
              onPress={binding.showGDPRPopup}
            >
              {ImageHelper.switchImage(ImageConstants.LOCKED_QR)}
            </Pressable>
          )}
          <TranslationView style={style.besideCode}>{description}</TranslationView>
        </View>
      </View>
    );
  }
}
