/*
 * Draws an editable table of texts, one row for each key and one column for each language, with a
 * pager below and tools beside it for searching, loading a file, adding rows or columns and
 * exporting. The view holds no state: each press or keystroke calls the model in binding, which
 * changes its rows, headers or flags and asks for a redraw, and render reads them back. Deleting
 * takes two presses, for a row as for a column, with the pending question kept in the model. A
 * loaded file replaces headers and rows together.
 */
import { ContentView, isWebBranch } from "framework";
import Trash from "lucide-react-native/icons/trash";
import type { ReactNode } from "react";
import { Pressable, Text, TextInput, View } from "react-native";
import { ButtonView } from "../../ButtonView";
import { HeaderRow } from "../Table/HeaderRow";
import type { RowsProps } from "../Table/RowsViewModel";
import { TableLoading } from "../Table/TableLoading";
import { searchBoxOf } from "../Table/TableSearchView";
import { INK } from "../Table/TableViewStyle";
import { FileUploadButton } from "./FileUploadButton";
import { TranslationTablePagerView } from "./TranslationTablePagerView";
import { TranslationTableViewModel } from "./TranslationTableViewModel";
import { TranslationTableViewStyle } from "./TranslationTableViewStyle";
import type { Cells } from "./tableFiles";

export interface TranslationRow {
  /**
   * Cells stand in the order of the headers, the key at index 0, so adding or deleting a column
   * must change the headers and every row alike.
   */
  data: Cells;
  /** Its place among the rows, counted from 0. */
  id: number;
}

export interface TranslationTableProps extends RowsProps {
  /** These two are read once, and the rows are edited in place. The first header names the keys. */
  headers?: string[];
  /**
   * Each id must equal the row's index here: the model deletes by using the id as an index, and
   * numbers new rows from the length on. With three rows, ids 0 to 2 are taken and the next is 3.
   */
  data?: TranslationRow[];
  exportExcel?: boolean;
  exportExcelText?: string;
  exportExcelColor?: string;
  exportJson?: boolean;
  exportJsonText?: string;
  exportJsonColor?: string;
  /** All that shows outside the web branch. */
  dontWorkOnMobile?: string;
}

interface WordOptions {
  /** For a screen reader, where the word is a mere letter. */
  name?: string;
  /**
   * Colours the text as a warning, for the press that really deletes.
   */
  warns?: boolean;
  icon?: ReactNode;
}

/** Edits a table of texts by key and language. Its results leave it as files. */
export class TranslationTableView extends ContentView<
  TranslationTableProps,
  object,
  TranslationTableViewModel,
  TranslationTableViewStyle
> {
  constructor(props: TranslationTableProps) {
    super(props);
    this.bind(new TranslationTableViewModel(this), new TranslationTableViewStyle(this));
  }

  render() {
    const { binding, props, style } = this;
    // Outside the web branch this comes before everything else, so neither the loading state nor
    // the table shows there.
    if (!isWebBranch) return <Text>{props.dontWorkOnMobile}</Text>;
    if (props.isLoading) return <TableLoading />;
    const headers = binding.getHeaders();
    const rows = binding.getElementsForPage();
    // Stands in for missing headers and for missing rows separately, so a table with neither shows
    // it twice.
    const nothing = <Text style={style.nothing}>{props.nothingToDisplayText}</Text>;
    return (
      <View style={style.areas}>
        <View style={[style.rows, { minWidth: props.minWidth ?? 400 }]}>
          <View role="table" style={style.table}>
            {headers.length > 0 ? (
              <HeaderRow
                table={binding}
                style={style}
                headers={headers}
                actions="Action"
                after={(column) => column > 0 && this.columnDeletion(column)}
              />
            ) : (
              nothing
            )}
            {rows.length > 0 ? rows.map((row, position) => this.row(row, position)) : nothing}
          </View>
          <TranslationTablePagerView
            numberDisplays={binding.getPages()}
            currentPage={binding.currentPage}
            handleChangingPage={binding.changePage}
            styleOfChoosenButton={props.backgroundStepColor}
          />
        </View>
        <View style={style.tools}>
          {searchBoxOf(binding)}
          <FileUploadButton
            buttonColor="#7aabf9"
            textColor="white"
            accepted=".json , .xlsx"
            action={(file) => binding.handleFile(file)}
          />
          <View style={style.buttons}>
            {this.button("Add a new Translation", () => binding.AddANewRow())}
            {this.columnControl()}
          </View>
          {binding.getCurrentArray().length > 0 && this.exports()}
        </View>
      </View>
    );
  }

  /**
   * The first press turns the "x" of this column into "Sure?", and a timer takes the question back
   * after 2000 ms. The model ignores an answer within 500 ms of the first press: one at 300 ms
   * does nothing, one at 800 ms deletes. The caller leaves out column 0, since the keys must stay.
   */
  private columnDeletion(column: number) {
    const { binding } = this;
    return binding.DisplayTheSecondOptionColumn && binding.IdOfTheColumn === column
      ? this.word("Sure?", () => binding.DeleteColumn(column), { warns: true })
      : this.word("x", () => binding.DisplayTheSecondChoiceColumn(column), {
          name: `Delete ${binding.getHeaders()[column]}`,
        });
  }

  /**
   * The key is plain text and only the other columns can be edited. The position is passed along
   * with the id, but deletion goes by the id alone.
   */
  private row(row: TranslationRow, position: number) {
    const { binding, style } = this;
    const [key] = row.data;
    const field = (header: string, column: number) => {
      // A missing text looks like an empty one here, yet the row keeps it as undefined until
      // someone types. After that the cell holds a string, even if emptied again, and the JSON
      // export writes it where it would have left out the missing one.
      const text = String(row.data[column] ?? "");
      return (
        <TextInput
          aria-label={`${key} ${header}`}
          // A field of one line would drop the line breaks.
          multiline
          numberOfLines={text.split("\n").length}
          value={text}
          onChangeText={(changed) => binding.changeValue({ row, column }, changed)}
          style={style.cellField}
        />
      );
    };
    const cell = (header: string, column: number) => (
      <View key={column} role="cell" style={style.cell}>
        {column === 0 ? <Text style={style.text}>{key}</Text> : field(header, column)}
      </View>
    );
    // The flag is needed besides the id, because answering "No" clears only the flag and leaves
    // the id behind. The model remembers one row, so asking about another moves the question
    // there.
    const isAsked = binding.DisplayTheSecondOption && binding.IdOfTheRow?.id === row.id;
    // Keyed by id, not by position, so a field stays with its row when rows above it go.
    return (
      <View key={row.id} role="row" style={style.row}>
        {binding.getHeaders().map(cell)}
        <View role="cell" style={style.cell}>
          {isAsked
            ? this.word("No", () => binding.HideTheSecondChoice())
            : this.word("Delete ", () => binding.DisplayTheSecondChoice(position, row.id), {
                icon: <Trash size={16} color={INK} />,
              })}
          {isAsked && this.word("Yes", () => binding.DeleteField(position, row.id), { warns: true })}
        </View>
      </View>
    );
  }

  /**
   * The name typed lives in the model until "V" or "X". "V" does nothing before the first
   * keystroke, and a name already in the headers brings an alert and leaves the bar open with the
   * text in it.
   */
  private columnControl() {
    const { binding, style } = this;
    if (!binding.AddingNewColumn)
      return this.button("Add a new Column", () => binding.DisplayTheTextInputForColumn());
    return (
      <View style={style.columnBar}>
        {this.word("X", () => binding.CancelAddingNewColumn(), { name: "Cancel" })}
        <TextInput
          aria-label="Add a new Column"
          autoFocus
          value={binding.NewColumnValue ?? ""}
          onChangeText={(name) => binding.ChangeColumnValue(name)}
          style={style.field}
        />
        {this.word("V", () => binding.AddANewColumn(), { name: "Add" })}
      </View>
    );
  }

  /**
   * Both files are made from the model's whole current array with the edits in it, not just from
   * the page on screen.
   */
  private exports() {
    const { binding, props } = this;
    // The defaults replace only an absent prop; an empty string passed in stays empty.
    const { exportExcelText = "Export Excel", exportExcelColor = "green" } = props;
    const { exportJsonText = "Export JSON", exportJsonColor = "gray" } = props;
    return (
      <View style={this.style.buttons}>
        {props.exportExcel &&
          this.button(`${exportExcelText} `, () => binding.exportCSVFile(), exportExcelColor)}
        {props.exportJson && this.button(exportJsonText, () => binding.exportJSONFile(), exportJsonColor)}
      </View>
    );
  }

  private button(title: string, onPress: () => void, color?: string) {
    return (
      <ButtonView
        animation="None"
        style={this.style.button}
        backgroundColor={color}
        isLoading={false}
        handleClick={onPress}
      >
        {title}
      </ButtonView>
    );
  }

  /**
   * Without a name there is no aria-label, and the text itself has to tell what the press does.
   */
  private word(text: string, onPress: () => void, { name, warns, icon }: WordOptions = {}) {
    const { style } = this;
    return (
      <Pressable role="button" aria-label={name} onPress={onPress} style={style.word}>
        <Text style={[style.text, warns && style.warning]}>{text}</Text>
        {icon}
      </Pressable>
    );
  }
}
