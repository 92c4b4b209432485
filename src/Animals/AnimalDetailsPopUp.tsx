/*
 * Draws one animal's sheet: a header with its picture and name, six facts with icons, and a
 * description where there is one. The view model turns localized texts into strings and handles
 * leaving for the list or the map, while the style object holds the looks. The constructor binds
 * both, and `render` and its helpers read them from there. The view is exported only inside the
 * popup context.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { type PopupMembers, withPopupContext } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { HeightDrawing, LengthDrawing, LongevityDrawing, WeightDrawing } from "../assets/drawings";
import { DetailsHeader } from "../Common/Components/DetailsHeader";
import type { Animal, LocalizedText } from "../Services/records";
import { AnimalDetailsPopUpStyle } from "./AnimalDetailsPopUpStyle";
import { AnimalDetailsPopUpViewModel } from "./AnimalDetailsPopUpViewModel";

export interface AnimalDetailsPopUpProps extends PopupMembers {
  /** As a page of a module it takes the animal from the page's parameters instead. */
  animal?: Animal;
}

export interface AnimalDetailsPopUpState {
  /**
   * Partial, so `render` can meet any field undefined and hands it on as it is. The object itself
   * must exist by the first render, which reads its fields unchecked.
   */
  animal: Partial<Animal>;
}

class AnimalDetailsPopUpView extends ContentView<
  AnimalDetailsPopUpProps,
  AnimalDetailsPopUpState,
  AnimalDetailsPopUpViewModel,
  AnimalDetailsPopUpStyle
> {
  constructor(props: AnimalDetailsPopUpProps) {
    super(props);
    // Both get the view itself, and must be bound before `render` uses `binding` and `style`.
    this.bind(new AnimalDetailsPopUpViewModel(this), new AnimalDetailsPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { animal } = this.state;
    // Taken once because the heading depends on it too: without a text neither is drawn, while the
    // leaves stay.
    const description = binding.textOf(animal.Description);
    return (
      <View style={style.sheet}>
        <DetailsHeader
          picture={animal.DetailImageUrl}
          name={binding.textOf(animal.Name)}
          close={() => binding.navigateToList()}
          showOnMap={() => binding.navigateToMap()}
        />
        <ScrollView>
          <View style={style.facts}>
            {this.fact("class", this.drawing(animal.ClassIconUrl), animal.AnimalClass)}
            {this.fact("alimentation", this.drawing(animal.FoodIconUrl), animal.Alimentation)}
            {this.fact("weight", <WeightDrawing />, animal.Weight)}
            {this.fact("longevity", <LongevityDrawing />, animal.Longevity)}
            {this.fact("width", <LengthDrawing />, animal.Width)}
            {this.fact("height", <HeightDrawing />, animal.AnimalHeight)}
          </View>
          <View style={style.about}>
            <Picture source={animal.DetailsBackgroundImageUrl} style={style.leaves} contentFit="contain" />
            {description && (
              <>
                <TranslationView style={style.heading}>details.description</TranslationView>
                <Text style={style.description}>{description}</Text>
              </>
            )}
          </View>
        </ScrollView>
      </View>
    );
  }

  /**
   * For the two facts, class and food, whose icons come by address from the animal's record; the
   * other four use drawings from the app.
   */
  private drawing(address?: string) {
    return <Picture source={address} style={this.style.drawing} contentFit="contain" />;
  }

  /**
   * `name` does two jobs: it completes the translation key, as in animal.details.weight, and
   * decides the shade. The title is drawn even when the animal has no such value.
   */
  private fact(name: string, icon: ReactNode, value?: LocalizedText) {
    const { binding, style } = this;
    // These are the second, fourth and sixth facts in `render`, so shades alternate. The choice
    // goes by name, not position: reordering or adding facts means changing this list as well.
    const isDark = ["alimentation", "longevity", "height"].includes(name);
    return (
      <View style={[style.fact, isDark && style.darkFact]}>
        <View style={style.icon}>{icon}</View>
        <TranslationView style={style.title}>{`animal.details.${name}`}</TranslationView>
        <Text style={style.value}>{binding.textOf(value)}</Text>
      </View>
    );
  }
}

/** What the park tells of one of its animals, for the popup's frame at its full height. */
export const AnimalDetailsPopUp = withPopupContext(AnimalDetailsPopUpView);
