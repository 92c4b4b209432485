/*
 * Shows the cards of the member under a header that stays while the body changes between waiting,
 * an error and the list. An empty list shows NoMembershipCardView, which gets the refresh of the
 * view model, so that a card added there has the list read again.
 */
import { ContentView } from "framework";
import { ScrollView, StyleSheet, View } from "react-native";
import { HeaderBorder } from "../../../Common/Widgets/HeaderBorder";
import { NoResultsView } from "../../../Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../../Common/Widgets/SettingsPageStyle";
import { WaitingView } from "../../../Common/Widgets/WaitingView";
import { type MembershipCardsState, MembershipCardsViewModel } from "./MembershipCardsViewModel";
import { MembershipCardView } from "./MembershipCardView";
import { NoMembershipCardView } from "./NoMembershipCardView";

/** The memberships that the member holds. */
export class MembershipCardsView extends ContentView<
  object,
  MembershipCardsState,
  MembershipCardsViewModel,
  SettingsPageStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new MembershipCardsViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    const { binding } = this;
    // A refresh sets isLoading but leaves hasFailed as it was, so both are checked: without the
    // first check an old error would stand beside the waiting view.
    const { isLoading, hasFailed, membershipList } = this.state;
    // The place in the list can serve as a key because a card keeps no state of its own: after a
    // refresh it simply draws the membership it is given.
    return (
      <View style={this.style.page}>
        <PageHeaderView back translation="membership.title" onPress={() => binding.navigateToPrevious()} />
        <HeaderBorder />
        {isLoading && <WaitingView />}
        {!isLoading && hasFailed && <NoResultsView translation="generic.error" />}
        {!isLoading && !hasFailed && (
          <ScrollView contentContainerStyle={styles.cards}>
            {membershipList.length === 0 && <NoMembershipCardView onCloseSucces={binding.refresh} />}
            {membershipList.map(({ membershipConsumption }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a renewed membership stands twice in the list
              <MembershipCardView key={place} membership={membershipConsumption?.membership} />
            ))}
          </ScrollView>
        )}
      </View>
    );
  }
}

/**
 * flexGrow makes the content at least as high as the scroll view, so the notice for no cards has
 * the height to centre itself in.
 */
const styles = StyleSheet.create({ cards: { flexGrow: 1, gap: 20, padding: 20 } });
