/*
 * Draws the animals page: a header, the wall in three columns, and a search laid over both. What
 * it shows comes from the view model's state; typed text and presses go back through the binding,
 * which answers with new state. Wall and search list show the same animals, so typing narrows both
 * at once. The overlay stays mounted while closed, and the animated searchHeight moves it in and
 * out.
 */
import { Picture } from "device/picture";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { FlatList, KeyboardAvoidingView, Platform, Pressable, Text, View } from "react-native";
import { Shimmer } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { SearchDrawing } from "../assets/drawings";
import { ParkSettings } from "../Common/AppConfig";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { RoundButton } from "../Common/Components/RoundButton";
import { SearchOverlay } from "../Common/Components/SearchOverlay";
import type { Animal } from "../Services/records";
import { type AnimalsState, AnimalsViewModel } from "./AnimalsViewModel";
import { AnimalsViewStyle } from "./AnimalsViewStyle";
import { AnimalsWall } from "./AnimalsWall";

/** Heights of what holds the place of the wall until the animals arrive. */
const PLACEHOLDERS = [
  [260, 130],
  [180, 260],
  [130, 180],
];

/** Every animal of the park: a wall of pictures, and a list by letter that can be searched. */
export class AnimalsView extends ContentView<object, AnimalsState, AnimalsViewModel, AnimalsViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new AnimalsViewModel(this), new AnimalsViewStyle(this));
  }

  /** Always the same function, so that the pictures already there are left alone. */
  private openAnimal = (animal: Animal) => this.binding.navigateToDetails(animal);

  /**
   * The animal records are changed in place, and the same array can come back with other letters
   * or texts. The functions written inline for FlatList are new on each render, which makes the
   * list draw its entries again even then.
   */
  render() {
    const { binding, style } = this;
    // While isLoading is true only the wall is replaced; the overlay and its button are there
    // already. The button needs both isOverlayShown and isSearchShown to be false.
    const { animals, animals1, animals2, animals3, isLoading, isOverlayShown, isSearchShown } = this.state;
    return (
      <KeyboardAvoidingView behavior={Platform.OS === "ios" ? "padding" : undefined} style={style.page}>
        <View style={style.header}>
          <StatusBarOver isDark />
          <Picture source={`${ParkSettings.pictureHost}/backdrop/animals.webp`} style={style.background} />
          <TranslationView style={style.title}>animals.Title</TranslationView>
          <ParkGradient isOnDark style={style.bar} />
        </View>
        {isLoading ? (
          this.placeholders()
        ) : (
          <AnimalsWall columns={[animals1, animals2, animals3]} openAnimal={this.openAnimal} />
        )}
        <SearchOverlay
          position={this.state.searchHeight}
          spare={140}
          value={this.state.searchValue}
          handleTextChanged={(text) => binding.handleTextChanged(text)}
          close={() => binding.ShowOverlay(0)}
        >
          <FlatList
            data={animals}
            keyExtractor={({ Slug }) => Slug}
            renderItem={({ item }) => this.entry(item)}
            windowSize={5}
            bounces={false}
            overScrollMode="never"
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={style.entries}
          />
        </SearchOverlay>
        {!isOverlayShown && !isSearchShown && (
          <View style={style.search}>
            <RoundButton Icon={SearchDrawing} name="spoken.search" onPress={() => binding.ShowOverlay(1)} />
          </View>
        )}
      </KeyboardAvoidingView>
    );
  }

  /**
   * The heights serve as keys too: the first column's key is "260,130", and its two shimmers have
   * the keys 260 and 130. A column repeated in PLACEHOLDERS, or a height repeated within one
   * column, would give two siblings the same key.
   */
  private placeholders() {
    const { style } = this;
    return (
      <View style={style.placeholders}>
        {PLACEHOLDERS.map((heights) => (
          <View key={heights.join()} style={style.placeholderColumn}>
            {heights.map((height) => (
              <Shimmer key={height} style={{ height }} />
            ))}
          </View>
        ))}
      </View>
    );
  }

  /**
   * One row of the search list. The list has no sections: markLetters leaves TextDisplay on the
   * first animal of a run with the same letter and clears it on the rest, so the heading comes
   * along with that animal's row. The fragment needs no key, as keyExtractor gives the row its
   * Slug.
   */
  private entry(animal: Animal) {
    const { binding, style } = this;
    const { Name, ReferredLetter } = animal;
    return (
      <>
        {ReferredLetter?.TextDisplay && (
          <Text role="heading" style={style.letter}>
            {ReferredLetter.TextDisplay}
          </Text>
        )}
        <Pressable role="button" onPress={() => binding.navigateToDetails(animal)} style={style.entry}>
          <Text style={style.entryText}>{Name?.Text}</Text>
        </Pressable>
      </>
    );
  }
}
