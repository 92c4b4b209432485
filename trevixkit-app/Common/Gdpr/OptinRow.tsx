/*
 * Draws one consent as a check box list with a single row, and an error line below when there is
 * one. It keeps no state: the parent passes the tick in and hears of a change through onChange.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { CheckBoxListView } from "velmora-ui";
import { InputErrorLine } from "../Forms/InputErrorLine";
import { ColorConstants } from "../Registries/ColorConstants";

interface OptinRowProps {
  /** The sentence, with its links. */
  children: ReactNode;
  /**
   * Reaches the list as the ids [0] or [], since the sole row has place 0.
   */
  isChecked: boolean;
  isDisabled?: boolean;
  /** Already translated; stands under the row. */
  error?: string;
  onChange: (isChecked: boolean) => void;
}

/** The box of one consent. */
export function OptinRow({ children, isChecked, isDisabled, error, onChange }: OptinRowProps) {
  return (
    <View>
      <CheckBoxListView
        data={[children]}
        checkedIds={isChecked ? [0] : []}
        color={ColorConstants.COLOR_APP}
        isDisable={isDisabled}
        OnClickedValue={(ids) => onChange(ids.length > 0)}
      />
      {error ? <InputErrorLine isError errorText={error} /> : null}
    </View>
  );
}
