/*
 * Lets the visitor pick a country from a list of labels, with the parent holding the choice. The
 * drop-down library is loaded later than the page, so a plain field with the same face stands
 * there until it has come. A choice goes out through `onSelect` and returns as `country`, which
 * sets both the text of the field and the marked row.
 */
import { useLaterCode } from "device/laterCode";
import { translate } from "framework";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { ChevronIcon } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";
import { pickerCode } from "../Components/pickerCode";
import { plainText } from "../parkText";

interface CountrySelectProps {
  /**
   * Labels in the app's language, not codes. They must differ from each other, since the chosen
   * row is found by comparing labels.
   */
  countries: string[];
  /**
   * When empty, the field shows its title in place of a country.
   */
  country: string;
  onSelect: (country: string) => void;
}

/** A drop-down list that looks like the park's text fields. The library makes a button of each outer view. */
export function CountrySelect({ countries, country, onSelect }: CountrySelectProps) {
  const title = translate("passPage.linkPass.form.country");
  const SelectDropdown = useLaterCode(pickerCode)?.SelectDropdown;
  // Used by both the waiting field and the real button, so the look does not change when the
  // library arrives.
  const face = (
    <>
      <Text style={plainText(14)} allowFontScaling={false}>
        {country || title}
      </Text>
      <View style={styles.arrow}>
        <ChevronIcon width={8} height={14} fill={AppStyleManager.current.PRIMARY_COLOR} />
      </View>
    </>
  );
  // Without the library there is nothing to open, so this field carries no button role.
  if (!SelectDropdown) return <View style={styles.field}>{face}</View>;
  return (
    <SelectDropdown
      data={countries}
      defaultValue={country}
      onSelect={(chosen: string) => onSelect(chosen)}
      onFocus={Keyboard.dismiss}
      // Its scrolling runs on a timer, and throws when the list has closed by then.
      disableAutoScroll
      statusBarTranslucent
      dropdownOverlayColor="rgba(0, 0, 0, 0.15)"
      dropdownStyle={{ height: ROW * countries.length, borderRadius: 15, backgroundColor: "white" }}
      renderButton={(_chosen, isOpen) => (
        <View role="button" aria-label={`${title} ${country}`} aria-expanded={isOpen} style={styles.field}>
          {face}
        </View>
      )}
      renderItem={(label: string) => (
        <View role="button" style={[styles.row, label === country && styles.chosen]}>
          <Text style={plainText(14)} allowFontScaling={false}>
            {label}
          </Text>
        </View>
      )}
    />
  );
}

/**
 * The height of the field and of each row. The list's height is a multiple of it, so seven
 * countries give 294 and all rows fit without scrolling. It stands below the component, which is
 * fine because it is read at drawing time, after the module has run.
 */
const ROW = 42;

const styles = StyleSheet.create({
  field: {
    height: ROW,
    paddingHorizontal: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderRadius: 15,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.12)",
  },
  arrow: { transform: [{ rotate: "90deg" }] },
  row: { height: ROW, paddingHorizontal: 20, justifyContent: "center" },
  chosen: { backgroundColor: "#F1ECDF" },
});
