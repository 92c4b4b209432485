/*
 * Chooses what the membership pages show from the state of their view model: a waiting view, an
 * error, an empty notice, one form or a list of titles. The order of the checks matters, because
 * the list is also empty while loading and after a failure.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { kitText } from "../../Common/Registries/kitText";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { WaitingView } from "../../Common/Widgets/WaitingView";
import { MembershipFormView } from "./form/MembershipFormView";
import type { MembershipPageViewModel } from "./MembershipPageViewModel";

/** The form of the platform's one membership. Of several, only their titles. */
export function MembershipContent({ model }: { model: MembershipPageViewModel }) {
  const { isLoading, hasFailed, membershipList, isButtonLoading } = model.state();
  if (isLoading) return <WaitingView />;
  if (hasFailed) return <NoResultsView translation="generic.error" />;
  if (membershipList.length === 0) return <NoResultsView translation="generic.no.results" />;
  // The first place in the list is also the one whose pages the view model has prefilled, and the
  // index that handleFinish gets below.
  if (membershipList.length === 1) {
    // MembershipPageViewModel takes a state of the shape held in kept from its page parameters
    // instead of loading again.
    return (
      <MembershipFormView
        membership={membershipList[0]}
        isButtonLoading={isButtonLoading}
        kept={{ state: model.state() }}
        onPressFinish={() => model.handleFinish(0)}
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.titles}>
      {membershipList.map(({ membership }) => (
        <Text key={membership?.id} style={kitText("MEDIUM", 16)}>
          {membership?.title}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ titles: { gap: 15, padding: 20 } });
