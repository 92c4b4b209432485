/*
 * Shows a web page below a header with a back button. Address and title come from the view model's
 * state, which is filled once from the parameters the page was opened with, or from defaults where
 * they are missing.
 */
import { WebPage } from "device/webPage";
import { ContentView } from "framework";
import { View } from "react-native";
import { FlexPageStyle } from "../Common/Widgets/FlexPageStyle";
import { PageHeaderView } from "../Common/Widgets/PageHeaderView";
import { type WebPageState, WebPageViewModel } from "./WebPageViewModel";

/** A web page under the app's own header. */
export class WebPageView extends ContentView<object, WebPageState, WebPageViewModel, FlexPageStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new WebPageViewModel(this), new FlexPageStyle(this));
  }

  /**
   * isTitleTranslation tells the header whether the title is a key to translate or a text to show
   * as it is.
   */
  render() {
    const { url, title, isTitleTranslation } = this.state;
    return (
      <View style={this.style.page}>
        <PageHeaderView
          back
          translation={title}
          isTitleTranslation={isTitleTranslation}
          onPress={() => this.binding.navigateToPrevious()}
        />
        <WebPage url={url} />
      </View>
    );
  }
}
