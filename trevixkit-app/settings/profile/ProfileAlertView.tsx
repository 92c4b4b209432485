/*
 * Draws a pressable card that leads to a module, or nothing at all. The view model picks texts,
 * pictures, colours and target from the `type` prop, and the view lays them out.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { type ProfileAlertProps, ProfileAlertViewModel } from "./ProfileAlertViewModel";

/** Invites the member to what the account still lacks. */
export class ProfileAlertView extends ContentView<
  ProfileAlertProps,
  object,
  ProfileAlertViewModel,
  ProfileAlertViewStyle
> {
  constructor(props: ProfileAlertProps) {
    super(props);
    this.bind(new ProfileAlertViewModel(this), new ProfileAlertViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const card = binding.getCard();
    // Without a card not even the top margin remains, so a parent can pass an undefined type and
    // need not test it first.
    if (!card) return null;
    const { backgroundColor, color } = card;
    return (
      <Pressable
        role="button"
        onPress={() => binding.navigateToModule(card.moduleId)}
        style={[style.card, { backgroundColor }]}
      >
        <Icon of={card.image} size={75} />
        <View style={style.texts}>
          <TranslationView style={kitText("BOLD", 16, color)}>{card.title}</TranslationView>
          <TranslationView style={kitText("REGULAR", 14, color)}>{card.description}</TranslationView>
        </View>
        <Icon of={card.arrow} size={13} />
      </Pressable>
    );
  }
}

class ProfileAlertViewStyle extends ContentViewStyle {
  /**
   * The background is absent here because it comes with the card and is merged in at render. A
   * minimum height lets longer translations stretch the card.
   */
  card: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 94,
    marginTop: 20,
    padding: 12,
    borderRadius: RoundedConstants.ROUNDED_INPUT ? 13 : 0,
  };
  /**
   * Takes the width left between picture and arrow, so long texts wrap.
   */
  texts: ViewStyle = { flex: 1, gap: 4 };
}
