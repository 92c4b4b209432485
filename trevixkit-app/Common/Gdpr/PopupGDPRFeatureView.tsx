/*
 * Shows a popup with a title, the rows of the consents it was given and a confirm button. The list
 * comes from the opener through the props, and the view model hands it to the shared consent
 * logic.
 */
import type { Optin } from "platform-client";
import { View } from "react-native";
import { type PopupMembers, withPopupContext } from "../Popups/PopupContext";
import { ConsentPopup } from "./ConsentPopup";
import { ConsentPopupStyle } from "./ConsentPopupStyle";
import { ConsentPopupViewModel } from "./ConsentPopupViewModel";

interface FeatureProps extends PopupMembers {
  optins: Optin[];
}

class FeaturePopup extends ConsentPopup<FeatureProps> {
  constructor(props: FeatureProps) {
    super(props);
    // The view model class stands further down, which works because no popup is built before the
    // module has loaded.
    this.bind(new PopupGDPRFeatureViewModel(this), new ConsentPopupStyle(this));
  }

  render() {
    return (
      <View style={this.style.body}>
        {this.title("popup.gdpr.feature.title", true)}
        {this.rows(false)}
        {this.button("popup.gdpr.feature.confirm")}
      </View>
    );
  }
}

class PopupGDPRFeatureViewModel extends ConsentPopupViewModel<FeatureProps> {
  constructor(view: FeaturePopup) {
    // A function, so the props are read when the list is asked for.
    super(view, () => view.props.optins);
  }
}

/** Asks for the one consent without which the member cannot do what they have just tried. */
export const PopupGDPRFeatureView = withPopupContext(FeaturePopup);
