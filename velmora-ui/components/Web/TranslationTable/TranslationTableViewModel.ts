import { showAlert } from "device/alert";
import { readSheet, saveSheet, saveText } from "device/files";
import { RowsViewModel } from "../Table/RowsViewModel";
import type { TranslationRow, TranslationTableProps, TranslationTableView } from "./TranslationTableView";
import { fromJson, fromSheet, KEY, type Table, toJson } from "./tableFiles";

/** How long a column asks whether it may go. */
const QUESTION_TIME = 2000;

export class TranslationTableViewModel extends RowsViewModel<TranslationTableProps, TranslationRow> {
  headers = [...(this.props().headers ?? [KEY])];
  /** The id of the next new row, which is its place in the source. */
  maximumId = 0;
  DisplayTheSecondOption = false;
  IdOfTheRow?: { position: number; id: number };
  DisplayTheSecondOptionColumn = false;
  IdOfTheColumn = -1;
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
    this.askAboutColumn(column);
    setTimeout(() => this.askAboutColumn(-1), QUESTION_TIME);
  }

  DeleteColumn(column: number) {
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
    if (file.type.includes("json")) this.TransformJSONToData(await file.text());
    else await this.TransformExcelToData(await file.arrayBuffer());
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
    saveText("download.json", toJson(this.shownTable()), "application/json;charset=utf-8");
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
