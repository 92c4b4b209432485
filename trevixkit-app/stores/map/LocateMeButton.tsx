/*
 * Draws a round white button with a shadow and the location picture, and hands its press to the
 * owner. It holds no state: where the button stands and when it is shown is up to whoever places
 * it.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ShadowView } from "../../Common/Widgets/ShadowView";

interface LocateMeProps {
  onPress: () => void;
}

/** Brings the map back to the user. */
export class LocateMeButton extends ContentView<
  LocateMeProps,
  object,
  PlainViewModel<LocateMeProps>,
  LocateMeStyle
> {
  constructor(props: LocateMeProps) {
    super(props);
    this.bind(new PlainViewModel(this), new LocateMeStyle(this));
  }

  /**
   * The press event is not passed on. A handler with an optional argument, such as one that takes
   * a store, would otherwise receive the event in its place.
   */
  render() {
    return (
      <ShadowView down={-8} opacityDown={0.1} downX={10} minusWidth={20} borderdown={15}>
        <Pressable
          role="button"
          aria-label={this.binding.translate("stores.locate")}
          onPress={() => this.props.onPress()}
          style={this.style.circle}
        >
          <Icon of={ImageConstants.LOCATION_IMAGE} size={22} />
        </Pressable>
      </ShadowView>
    );
  }
}

/**
 * The radius of 23 is half of the 46 sides, which makes the square a circle.
 */
class LocateMeStyle extends ContentViewStyle {
  circle: ViewStyle = {
    width: 46,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 23,
    backgroundColor: "white",
  };
}
