/*
 * Frames the membership form as a page of the settings, with a way back and a banner for a
 * membership that is about to end. The view and MembershipContent read the state of the same view
 * model, so banner and form change together. Loading and sending come from
 * MembershipPageViewModel, while MembershipDetailsViewModel settles when the end is near and what
 * follows a sent form.
 */
import { ContentView } from "framework";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { MembershipContent } from "./MembershipContent";
import { MembershipDetailsViewModel } from "./MembershipDetailsViewModel";
import type { MembershipPageState } from "./MembershipPageViewModel";

/** Where a member joins the membership, changes its answers or renews it. */
export class MembershipDetailsView extends ContentView<
  object,
  MembershipPageState,
  MembershipDetailsViewModel,
  MembershipDetailsViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new MembershipDetailsViewModel(this), new MembershipDetailsViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Only a single membership gets a form below, so the banner keeps to that case: over a list of
    // titles there would be nothing to renew. isAlmostExpired is false until the member's answers
    // have been read.
    const { isAlmostExpired, membershipList } = this.state;
    return (
      <View style={style.page}>
        <PageHeaderView back translation="membership.title" onPress={() => binding.navigateToPrevious()} />
        <HeaderBorder />
        {isAlmostExpired && membershipList.length === 1 && (
          <View style={style.banner}>
            <TranslationView style={style.bannerText}>membership.isalmostexpired</TranslationView>
          </View>
        )}
        <MembershipContent model={binding} />
      </View>
    );
  }
}

class MembershipDetailsViewStyle extends SettingsPageStyle {
  banner: ViewStyle = { paddingVertical: 12, paddingHorizontal: 20, backgroundColor: ColorConstants.ERROR };
  bannerText: TextStyle = { ...kitText("BOLD", 15, "white"), textAlign: "center" };
}
