import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import type { ReactNode } from "react";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PageTitle } from "../../Common/Forms/PageTitle";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { type TransferCardsState, TransferCardsViewModel } from "./TransferCardsViewModel";
import { TransferCardsViewStyle } from "./TransferCardsViewStyle";

/** The frame and the pieces of both pages on which a new member brings a loyalty card along. */
export abstract class TransferCardsPage extends ContentView<
  object,
  TransferCardsState,
  TransferCardsViewModel,
  TransferCardsViewStyle
> {
  /** The phone's back button does what the arrow does. */
  static defaultProps: object = { backhandler: true };

  constructor(props: object) {
    super(props);
    this.bind(new TransferCardsViewModel(this), new TransferCardsViewStyle(this));
  }

  render() {
    return (
      <View style={this.style.page}>
        <IosEdges>
          <KeyboardScrollView bottomOffset={60} contentContainerStyle={this.style.content}>
            <PageTitle back title="" onBackPress={() => this.binding.goBack()} style={this.style.back} />
            {this.content()}
          </KeyboardScrollView>
        </IosEdges>
      </View>
    );
  }

  protected abstract content(): ReactNode;

  protected picture() {
    return (
      <View style={this.style.picture}>
        {ImageHelper.switchImage(ImageConstants.TRANSFERCARD_IMAGE, "contain")}
      </View>
    );
  }

  protected title() {
    return (
      <View role="heading">
        <TranslationView style={this.style.title}>transfercards.title</TranslationView>
      </View>
    );
  }

  protected confirmButton(onPress: () => void) {
    return (
      <GenericButtonView
        title={this.binding.translate("transfercards.button.confirm")}
        rounded={RoundedConstants.ROUNDED_INPUT}
        isLoading={this.state.isLoading}
        onPress={onPress}
      />
    );
  }
}
