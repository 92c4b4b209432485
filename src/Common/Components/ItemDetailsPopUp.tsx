import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { ContentView } from "framework";
import { Pressable, ScrollView, Text, View } from "react-native";
import { type PopupMembers, withPopupContext } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { SeeOnPlanDrawing } from "../../assets/drawings";
import type { MapPlace, Place } from "../../Services/records";
import { AppStyleManager } from "../AppStyleManager";
import { CloseIcon } from "./CloseIcon";
import { ItemDetailsPopUpStyle } from "./ItemDetailsPopUpStyle";
import { ItemDetailsPopUpViewModel } from "./ItemDetailsPopUpViewModel";
import { ParkGradient } from "./ParkGradient";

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
    const { style } = this;
    const { OpeningHours = [], Description } = this.state.item ?? {};
    return (
      <View style={style.sheet}>
        {this.header()}
        <ScrollView contentContainerStyle={style.content}>
          {OpeningHours.length > 0 && (
            <>
              <TranslationView style={style.heading}>details.horaires</TranslationView>
              <Text style={style.text}>
                {OpeningHours.map((slot) => this.binding.hours(slot)).join("\n")}
              </Text>
            </>
          )}
          <TranslationView style={style.heading}>details.description</TranslationView>
          <Text style={style.text}>{Description?.Text}</Text>
        </ScrollView>
      </View>
    );
  }

  private header() {
    const { binding, style } = this;
    const { Name, DetailImageUrl } = this.state.item ?? {};
    const { PRIMARY_COLOR } = AppStyleManager.current;
    return (
      <View style={style.header}>
        <Image source={DetailImageUrl} style={style.picture} contentFit="cover" />
        <LinearGradient colors={["#00000000", "#000000A6"]} style={style.shade} />
        <Pressable
          role="button"
          aria-label={binding.translate("webView.closePopUp")}
          onPress={() => binding.navigateToList()}
          style={[style.disc, style.close]}
        >
          <CloseIcon width={16} height={16} fill={PRIMARY_COLOR} />
        </Pressable>
        <View style={style.foot}>
          <View style={style.name}>
            <Text role="heading" style={style.nameText}>
              {Name?.Text}
            </Text>
            <ParkGradient style={style.bar} />
          </View>
          <Pressable role="button" onPress={() => binding.navigateToMap()} style={style.seeOnPlan}>
            <TranslationView style={style.seeOnPlanText}>details.seeOnPlan</TranslationView>
            <View style={style.disc}>
              <SeeOnPlanDrawing width={24} height={24} fill={PRIMARY_COLOR} />
            </View>
          </Pressable>
        </View>
      </View>
    );
  }
}

/** What the park tells of one of its places, for the popup's frame at its full height. */
export const ItemDetailsPopUp = withPopupContext(ItemDetailsPopUpView);
