/*
 * Draws the contents of the product popup's tabs: ingredients, allergens, nutritional values and
 * description. The components hold no state and look nothing up; the popup hands them finished
 * lists, and host settings decide on layout and colours. Titles from the menu go through
 * `menuTitle`, which translates those that are keys.
 */
import type { MenuInformation, MenuItem } from "platform-client";
import { StyleSheet, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import { imageOf } from "../entries";
import { menuTitle } from "../menuTitle";

/**
 * Passing `undefined` as the colour keeps the default, which is how the allergen grid changes the
 * size alone.
 */
const text = (color = ColorConstants.PRODUCT_INFO_TEXT, fontSize = 15) => kitText("REGULAR", fontSize, color);

/**
 * The ingredients become one running text, with the host's own addition, if it has one, below it.
 */
export function ProductIngredientsTab({ ingredients }: { ingredients: MenuItem[] }) {
  return (
    <>
      <Text style={[styles.paragraph, text(ColorConstants.COLOR_TEXT)]}>
        {ingredients.map(({ title }) => menuTitle(title)).join(", ")}
      </Text>
      {RenderConstants.UNDERTEXT_INGREDIENT}
    </>
  );
}

export function ProductAllergensTab({ allergens }: { allergens: MenuInformation[] }) {
  // The host chooses between plain rows of titles and a grid of pictures. The ids serve as keys in
  // both, so an allergen should appear once in the list.
  if (SettingConstants.ALLERGEN_LIST) {
    return allergens.map(({ id, title }) => (
      <View key={id} style={[styles.row, styles.allergenRow]}>
        <Text style={text()}>{menuTitle(title)}</Text>
      </View>
    ));
  }
  return (
    <View style={styles.grid}>
      {allergens.map((allergen) => (
        <View key={allergen.id} style={styles.cell}>
          {SettingConstants.getAllergenItem(imageOf(allergen), ColorConstants.PRODUCT_ALLERGENS_IMAGE_BG)}
          <Text style={[styles.cellTitle, text(undefined, 13)]}>{menuTitle(allergen.title)}</Text>
        </View>
      ))}
    </View>
  );
}

export function ProductNutriTab({ values }: { values: MenuItem["nutritionalInfo"] }) {
  const { COLOR_TEXT, NUTRI_VALUE_TABLE } = ColorConstants;
  // Reached when the popup has no tab left and passes an empty list; a nutrition tab without
  // values is filtered out before it gets here.
  if (values.length === 0) {
    return (
      <TranslationView style={[styles.empty, text(COLOR_TEXT)]}>product.nutrivalues.empty</TranslationView>
    );
  }
  // The name is the key of its row, so two nutrients of one product need different names.
  return values.map(({ name, value }) => (
    <View key={name} style={[styles.row, styles.nutrient, { borderColor: NUTRI_VALUE_TABLE }]}>
      <Text style={[styles.name, text(COLOR_TEXT)]}>{name}</Text>
      <Text style={[styles.value, text(COLOR_TEXT)]}>{value}</Text>
    </View>
  ));
}

export function ProductDescriptionTab({ description }: { description?: string }) {
  return <Text style={[styles.paragraph, text()]}>{description}</Text>;
}

/**
 * Three cells of 33.3% come to 99.9%, just within the row, so the grid wraps after every third
 * allergen. In the nutrition rows the name takes the space that the value leaves, which lines the
 * values up on the right.
 */
const styles = StyleSheet.create({
  paragraph: { marginVertical: 15, lineHeight: 22 },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 25, marginTop: 25 },
  cell: { width: "33.3%", alignItems: "center", gap: 6 },
  cellTitle: { width: 80, textAlign: "center" },
  row: { flexDirection: "row", paddingVertical: 14 },
  allergenRow: { borderBottomWidth: 1, borderColor: "#E3E3E3" },
  nutrient: { borderBottomWidth: 3 },
  name: { flex: 1 },
  value: { minWidth: "20%", textAlign: "right" },
  empty: { margin: 30, textAlign: "center" },
});
