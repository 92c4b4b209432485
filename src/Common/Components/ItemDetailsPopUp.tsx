import { ContentView } from "framework";
import { ScrollView, Text, View } from "react-native";
import { type PopupMembers, withPopupContext } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import type { MapPlace, Place } from "../../Services/records";
import { DetailsHeader } from "./DetailsHeader";
import { ItemDetailsPopUpStyle } from "./ItemDetailsPopUpStyle";
import { ItemDetailsPopUpViewModel } from "./ItemDetailsPopUpViewModel";

/** A place of the park. Points of interest have only their place on the map. */
export type DetailedPlace = MapPlace & Partial<Place>;

export interface ItemDetailsPopUpProps extends PopupMembers {
  /** As a page of a module it takes the place from the page's parameters instead. */
  element?: DetailedPlace;
}

export interface ItemDetailsPopUpState {
  item: DetailedPlace | undefined;
}

class ItemDetailsPopUpView extends ContentView<
  ItemDetailsPopUpProps,
  ItemDetailsPopUpState,
  ItemDetailsPopUpViewModel,
  ItemDetailsPopUpStyle
> {
  constructor(props: ItemDetailsPopUpProps) {
    super(props);
    this.bind(new ItemDetailsPopUpViewModel(this), new ItemDetailsPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { Name, DetailImageUrl, OpeningHours, Description } = this.state.item ?? {};
    const hours = OpeningHours?.map((slot) => binding.hours(slot)) ?? [];
    return (
      <View style={style.sheet}>
        <DetailsHeader
          picture={DetailImageUrl}
          name={Name?.Text}
          close={() => binding.navigateToList()}
          showOnMap={() => binding.navigateToMap()}
        />
        <ScrollView contentContainerStyle={style.content}>
          {hours.length > 0 && (
            <>
              <TranslationView style={style.heading}>details.horaires</TranslationView>
              <Text style={style.text}>{hours.join("\n")}</Text>
            </>
          )}
          <TranslationView style={style.heading}>details.description</TranslationView>
          <Text style={style.text}>{Description?.Text}</Text>
        </ScrollView>
      </View>
    );
  }
}

/** What the park tells of one of its places, for the popup's frame at its full height. */
export const ItemDetailsPopUp = withPopupContext(ItemDetailsPopUpView);
