/*
 * Shows a header with a way back and a fixed text, and keeps no state of its own. The modules list
 * uses it for both the inbox and the priority module, so a change here shows in both.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { View } from "react-native";
import { NoResultsView } from "../../trevixkit-app/Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../trevixkit-app/Common/Widgets/PageHeaderView";

/** Stands for a module that every host brings itself. */
export class OwnPage extends ContentView {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    return (
      <View style={{ flex: 1 }}>
        <PageHeaderView back translation="kit.own" onPress={() => this.binding.navigateToPrevious()} />
        <NoResultsView translation="kit.own.text" />
      </View>
    );
  }
}
