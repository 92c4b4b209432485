/*
 * Shows a stamp card as a picture that overlaps a text box. While stamps are missing it draws the
 * progress; after that a claim button takes its place and hands the card's id to the view model.
 * The loading state is the view model's to set and clear, and the badge itself comes from the
 * props, so a new count shows once the parent passes a fresh badge.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { SavingCard } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { BadgeItemViewModel } from "./BadgeItemViewModel";
import { StepIndicator } from "./StepIndicator";

export interface BadgeProps {
  badge: SavingCard;
}

/** A card that collects stamps. Once it is full, the member claims its prize. */
export class BadgeItem extends ContentView<
  BadgeProps,
  { isLoading: boolean },
  BadgeItemViewModel,
  BadgeItemStyle
> {
  constructor(props: BadgeProps) {
    super(props);
    this.bind(new BadgeItemViewModel(this), new BadgeItemStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { id, image, title, description, stamps, stampsQuantities } = this.props.badge;
    // Missing stamps count as none. With 10 wanted, 9 still show the steps, while 10 or more show
    // the button.
    const count = stamps?.length ?? 0;
    return (
      <View role="group" aria-label={title} style={style.row}>
        <View style={style.picture}>{ImageHelper.switchImage(image)}</View>
        <View style={style.card}>
          <Text style={style.title}>{title}</Text>
          <Text style={style.description}>{description}</Text>
          {count < stampsQuantities ? (
            <StepIndicator stepNumber={stampsQuantities} stepCompleted={count} />
          ) : (
            <GenericButtonView
              title="claim"
              rounded
              isLoading={this.state.isLoading}
              onPress={() => binding.claims(id)}
            />
          )}
        </View>
      </View>
    );
  }
}

/**
 * The picture is 66 wide and pulls the card 23 under itself, so the card starts at 43. Its left
 * padding of 23 + 14 puts the text at 80, which is 14 past the picture's edge.
 */
const OVERLAP = 23;

class BadgeItemStyle extends ContentViewStyle {
  /**
   * Has to stay above title and description: fields are set in order, and they spread this one.
   */
  private text: TextStyle = { color: ColorConstants.COLOR_TEXT };
  row: ViewStyle = { flexDirection: "row", alignItems: "center", marginVertical: 15 };
  /**
   * The card comes later and would cover the overlap; zIndex keeps the picture on top.
   */
  picture: ViewStyle = {
    zIndex: 1,
    width: 66,
    height: 66,
    marginRight: -OVERLAP,
    borderRadius: 12,
    overflow: "hidden",
  };
  card: ViewStyle = {
    flex: 1,
    padding: 16,
    paddingLeft: OVERLAP + 14,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.BG_COLOR_BADGE,
  };
  title: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_BOLD, fontSize: 14, lineHeight: 20 };
  description: TextStyle = {
    ...this.text,
    marginBottom: 12,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 12,
    lineHeight: 16,
  };
}
