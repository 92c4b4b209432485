import { LaterCode } from "device/laterCode";
import { lazyView } from "framework";

// No screen of a phone shows them: the start carries neither.
const tableCode = new LaterCode(() => import("./tables"));

export const TableView = lazyView(tableCode, (tables) => tables.TableView);
export const TranslationTableView = lazyView(tableCode, (tables) => tables.TranslationTableView);
