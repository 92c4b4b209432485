/*
 * Shows a full-page picture with a progress bar and a message, driven by a percentage from the
 * parent. The number does not reach the bar through its props: the view model compares each new
 * percentage with the last and calls the bar through a ref. The view shares that ref with its view
 * model, so both must keep to the same one.
 */
import { Picture } from "device/picture";
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { createRef } from "react";
import { StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { CheckInProgressBar, ColorConstants } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { downloadPicture } from "../assets";
import { AppStyleManager } from "../Common/AppStyleManager";

interface UpdateDownloadProps {
  /**
   * From 0 to 100, the range that the bar maps to its width: 40 becomes "40%".
   */
  percentage: number;
}

/** Stands in place of the whole app while an update downloads that the app cannot do without. */
export class UpdateDownloadView extends ContentView<
  UpdateDownloadProps,
  object,
  UpdateDownloadViewModel,
  UpdateDownloadViewStyle
> {
  constructor(props: UpdateDownloadProps) {
    super(props);
    this.bind(new UpdateDownloadViewModel(this), new UpdateDownloadViewStyle(this));
  }

  /**
   * The picture comes first and fills the page, so the bar and the message are drawn over it.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <Picture source={downloadPicture} style={StyleSheet.absoluteFill} />
        <CheckInProgressBar
          ref={binding.bar}
          colorBar={AppStyleManager.current.COLOR_PRIMARY_YELLOW}
          inputRange={[0, 100]}
          outputRange={["0%", "100%"]}
          onFinishAnimation={() => {}}
        />
        <TranslationView style={style.message}>update.loading.message</TranslationView>
      </View>
    );
  }
}

class UpdateDownloadViewModel extends ContentViewModel<UpdateDownloadProps> {
  readonly bar = createRef<CheckInProgressBar>();

  constructor(view: UpdateDownloadView) {
    super(view);
    this.initialState({});
  }

  /**
   * Runs after updates, not after the first drawing, so the bar is mounted by then. A parent that
   * draws again with 40 after 40 starts nothing; 55 after 40 starts a run to 55.
   */
  componentDidUpdate({ percentage: before }: UpdateDownloadProps) {
    const { percentage } = this.props();
    if (percentage !== before) this.bar.current?.startAnimation(percentage);
  }
}

class UpdateDownloadViewStyle extends ContentViewStyle {
  /**
   * `flex-end` pushes the bar and the message to the foot of the page, 110 above its edge.
   */
  page: ViewStyle = {
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 20,
    paddingHorizontal: 30,
    paddingBottom: 110,
    backgroundColor: ColorConstants.COLOR_APP,
  };
  /**
   * The font is read when this style object is made, so the style manager must be registered
   * before the view is built.
   */
  message: TextStyle = {
    color: "white",
    fontFamily: AppStyleManager.current.APP_FONT,
    fontSize: 20,
    textAlign: "center",
  };
}
