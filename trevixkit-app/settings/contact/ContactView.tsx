/*
 * Shows the contact page inside the app when the configuration says that it is a web page, and a
 * "nothing here" notice otherwise. Both the switch and the address come from the registries, so
 * the view holds no state.
 */
import { WebPage } from "device/webPage";
import { ContentView } from "framework";
import { View } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";

/** The host's contact page on the web, if it has one. */
export class ContactView extends ContentView<object, object, PlainViewModel, FlexPageStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new PlainViewModel(this), new FlexPageStyle(this));
  }

  /**
   * The header stands outside the choice between web page and notice, so the way back is there in
   * both cases.
   */
  render() {
    return (
      <View style={this.style.page}>
        <PageHeaderView back translation="contact.title" onPress={() => this.binding.navigateToPrevious()} />
        {RenderConstants.CONTACT_PAGE_IS_WEBVIEW ? (
          <WebPage url={SettingConstants.CONTACT_PAGE_URL} />
        ) : (
          <NoResultsView translation="temporary.empty" />
        )}
      </View>
    );
  }
}
