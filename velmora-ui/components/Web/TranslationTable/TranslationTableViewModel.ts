import { showAlert } from "device/alert";
import { readSheet, saveSheet, saveText } from "device/files";
import { RowsViewModel } from "../Table/RowsViewModel";
import type { TranslationRow, TranslationTableProps, TranslationTableView } from "./TranslationTableView";
import { doubledName, fromJson, fromSheet, KEY, type Table, toJson } from "./tableFiles";

/** How long a column asks whether it may go. */
const QUESTION_TIME = 2000;

/** The question comes under the pointer, where the second press of a double click would answer it. */
const DOUBLE_CLICK_TIME = 500;

export class TranslationTableViewModel extends RowsViewModel<TranslationTableProps, TranslationRow> {
  headers = [...(this.props().headers ?? [KEY])];
  /** The id of the next new row, which is its place in the source. */
  maximumId = 0;
  DisplayTheSecondOption = false;
  IdOfTheRow?: { position: number; id: number };
  DisplayTheSecondOptionColumn = false;
  IdOfTheColumn = -1;
  private columnAskedAt = 0;
  AddingNewColumn = false;
  /** Absent until something is typed. */
  NewColumnValue?: string;

  constructor(view: TranslationTableView) {
    super(view);
    this.takeRows(this.props().data ?? []);
  }

  getHeaders() {
    return this.headers;
  }

  TransformIntialArrayToCurrentArray() {
    this.currentArray = this.sourceRows();
    this.redraw();
  }

  changeValue({ row, column }: { row: TranslationRow; column: number }, text: string) {
    row.data[column] = text;
    this.redraw();
  }

  AddANewRow() {
    const row = { id: this.maximumId++, data: [KEY, ...this.headers.slice(1).map(() => "")] };
    this.initialArrayState.push(row);
    this.currentArray.push(row);
    this.redraw();
  }

  DisplayTheSecondChoice(position: number, id: number) {
    this.DisplayTheSecondOption = true;
    this.IdOfTheRow = { position, id };
    this.redraw();
  }

  HideTheSecondChoice() {
    this.DisplayTheSecondOption = false;
    this.redraw();
  }

  /** By its id: a search or a sort may have moved the row since the question was asked. */
  DeleteField(_position: number, id: number) {
    this.initialArrayState[id] = undefined;
    this.currentArray = this.currentArray.filter((row) => row.id !== id);
    this.HideTheSecondChoice();
  }

  DisplayTheSecondChoiceColumn(column: number) {
    this.columnAskedAt = Date.now();
    this.askAboutColumn(column);
    setTimeout(() => this.askAboutColumn(-1), QUESTION_TIME);
  }

  DeleteColumn(column: number) {
    if (Date.now() - this.columnAskedAt < DOUBLE_CLICK_TIME) return;
    this.headers.splice(column, 1);
    for (const { data } of this.sourceRows()) data.splice(column, 1);
    this.askAboutColumn(-1);
    this.TransformIntialArrayToCurrentArray();
  }

  DisplayTheTextInputForColumn() {
    this.AddingNewColumn = true;
    this.redraw();
  }

  CancelAddingNewColumn() {
    this.AddingNewColumn = false;
    this.NewColumnValue = undefined;
    this.redraw();
  }

  ChangeColumnValue(name: string) {
    this.NewColumnValue = name;
    this.redraw();
  }

  /** Two columns of one name would be one in the exported JSON, with the texts of the last. */
  AddANewColumn() {
    if (this.NewColumnValue === undefined) return;
    if (this.headers.includes(this.NewColumnValue)) {
      showAlert(`There is already a column "${this.NewColumnValue}".`);
      return;
    }
    for (const { data } of this.sourceRows()) data[this.headers.length] = "";
    this.headers.push(this.NewColumnValue);
    this.CancelAddingNewColumn();
    this.TransformIntialArrayToCurrentArray();
  }

  handleFile(file?: File) {
    return this.handleReading(file).catch((reason) => {
      console.warn(reason);
      this.takeTable(undefined);
    });
  }

  async handleReading(file?: File) {
    if (!file) return;
    const bytes = await file.arrayBuffer();
    // Fails on a file in another encoding, whose accents would else be lost.
    if (file.type.includes("json"))
      this.TransformJSONToData(new TextDecoder("utf-8", { fatal: true }).decode(bytes));
    else await this.TransformExcelToData(bytes);
  }

  TransformJSONToData(text: string) {
    const table = fromJson(text);
    // A file without rows names no languages.
    this.takeTable(table?.rows.length === 0 ? { ...table, headers: this.headers } : table);
  }

  async TransformExcelToData(bytes: ArrayBuffer) {
    this.takeTable(fromSheet(await readSheet(bytes)));
  }

  async exportCSVFile() {
    const { headers, rows } = this.shownTable();
    const refused = await saveSheet("download.xlsx", "Translation", [headers, ...rows]);
    if (refused) showAlert(`"${refused[0]}" has a text that is too long for a workbook.`);
  }

  exportJSONFile() {
    const table = this.shownTable();
    saveText("download.json", toJson(table), "application/json;charset=utf-8");
    const doubled = doubledName(table);
    if (doubled !== undefined)
      showAlert(`"${doubled}" stands in the file more than once: whoever reads it keeps only the last.`);
  }

  private shownTable(): Table {
    return { headers: this.headers, rows: this.currentArray.map(({ data }) => data) };
  }

  /** A file without one changes nothing. */
  private takeTable(table?: Table) {
    if (!table) {
      showAlert("Nothing has changed: this file holds no table that begins with a header.");
      return;
    }
    this.headers = table.headers;
    this.takeRows(table.rows.map((data, id) => ({ data, id })));
  }

  private takeRows(rows: TranslationRow[]) {
    this.initialArrayState = rows;
    this.maximumId = rows.length;
    this.TransformIntialArrayToCurrentArray();
  }

  private askAboutColumn(column: number) {
    this.DisplayTheSecondOptionColumn = column >= 0;
    this.IdOfTheColumn = column;
    this.redraw();
  }
}
