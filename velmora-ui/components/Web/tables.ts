export { TableView } from "./Table/TableView";
export { TranslationTableView } from "./TranslationTable/TranslationTableView";
