/*
 * Drives two components of the gallery in a browser, a table of sample rows and an editor of
 * translations. The files for the editor are made in memory, as JSON or as workbooks, and handed
 * to the file chooser. What comes back is read from the download and compared as data, not as
 * bytes, so a table can be sent out and in again to see that nothing is lost.
 */
import { readFileSync } from "node:fs";
import { CFB, read, utils, type WorkSheet, write } from "@e965/xlsx";
import { expect, type Page, test } from "./park";
import { button, expectAlert, press } from "./visit";

test.use({ viewport: { width: 1280, height: 900 } });

async function open(page: Page, name: string, address = "/gallery?web-branch") {
  await page.goto(address);
  await press(page, "Les composants");
  await press(page, name);
}

/**
 * Place 0 is the first row under the header. Only rows shown at the moment count, so a search or a
 * deletion gives a place to another row.
 */
const row = (page: Page, place: number) => page.getByRole("row").nth(place + 1);
const firstCells = (page: Page) => row(page, 0).getByRole("cell");

async function importFile(page: Page, name: string, mimeType: string, buffer: Buffer) {
  // The wait begins before the press, or the event could be missed. It is awaited only afterwards,
  // or the press would never come.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "import");
  await (await chooser).setFiles({ name, mimeType, buffer });
}

const fileOf = (sheet: WorkSheet): Buffer =>
  write(utils.book_new(sheet), { type: "buffer", bookType: "xlsx" });
/**
 * A null leaves its cell out of the sheet.
 */
const workbook = (rows: (string | null)[][]) => fileOf(utils.aoa_to_sheet(rows));

async function download(page: Page, name: string) {
  const started = page.waitForEvent("download");
  await press(page, name);
  // The path is given only when the download has finished, so the file is read whole.
  return readFileSync(await (await started).path());
}

test("a table is sorted, searched, leafed through and changed", async ({ page }) => {
  await open(page, "Un tableau");
  // Three presses on one header go round once, and the third brings back the unsorted order.
  for (const [sort, animal] of [
    ["ascending", "Fox"],
    ["descending", "Zebra"],
    ["none", "Lion"],
  ]) {
    await press(page, "Animal");
    await expect(page.getByRole("columnheader").nth(1)).toHaveAttribute("aria-sort", sort);
    await expect(firstCells(page).nth(1)).toHaveText(animal);
  }
  const pages = page.getByRole("navigation").getByRole("button");
  await expect(pages).toHaveText(["1", "2", "3", "4", "5", "...", "30"]);
  // This moves only the strip of page numbers: the table still shows its first row.
  await press(page, "Later pages");
  await expect(pages).toHaveText(["1", "...", "5", "6", "7", "8", "9", "...", "30"]);
  await expect(firstCells(page).first()).toHaveText("1");
  await press(page, "30");
  await expect(pages).toHaveText(["1", "...", "26", "27", "28", "29", "30"]);
  // With ten rows a page, page 30 begins with row 29 x 10 + 1 = 291.
  await expect(firstCells(page).first()).toHaveText("291");

  await page.getByRole("searchbox").fill("2,OTTER");
  await expect(pages).toHaveText(["1"]);
  await press(row(page, 0), "Edit");
  await expect(row(page, 1).getByRole("cell")).toHaveText(["2", "Otter", "7", ""]);
  await press(row(page, 1), "Delete");
  // The otter was at place 0 during the search and at place 1 after Edit. Once it is deleted, the
  // fox moves up to place 1.
  await expect(row(page, 1)).toContainText("Fox");
  await page.getByRole("searchbox").fill("unicorn");
  await expect(page.getByText("Aucune ligne")).toBeVisible();
});

test("translations are imported from JSON, changed, and exported in both forms", async ({ page }) => {
  // Installed before the page loads, so that the editor's timers run on this clock.
  await page.clock.install();
  await open(page, "Les traductions");
  await page.reload();
  await expect(page.getByRole("textbox").first()).toHaveValue("Changer mon mot de passe");
  const file = {
    otter: { fr: "Loutre" },
    fox: { nl: "Vos", fr: "Renard", de: "Fuchs" },
    yak: { fr: "Yack" },
  };
  // Some editors begin a file with a mark.
  await importFile(page, "texts.json", "application/json", Buffer.from(`\uFEFF${JSON.stringify(file)}`));
  await page.getByLabel("fox nl").fill("Vosje");
  // Place 2 is the yak, after the otter and the fox.
  await press(row(page, 2), "Delete");
  await press(page, "Yes");
  // The question is withdrawn after a moment.
  await page.clock.pauseAt(Date.now() + 60_000);
  // The clock stands still, so no time passes between the two clicks. The second must not count as
  // the answer: the question still waits after half a second, and the press on it deletes the
  // column.
  await button(page, "Delete de").dblclick();
  await page.clock.runFor(500);
  await press(page, "Sure?");
  await page.clock.resume();
  await press(page, "Add a new Column");
  // Without a name nothing may be added: in the export below, en is the only new column.
  await press(page, "Add");
  await page.getByLabel("Add a new Column").fill("en");
  await press(page, "Add");
  await press(page, "Add a new Translation");
  await page.getByLabel("Key en").fill("New");

  // The new column gives en to the rows that are there, and the new row gets all three columns.
  // The otter had no nl in its file and gets none.
  expect(JSON.parse(String(await download(page, "Export JSON")))).toEqual({
    otter: { fr: "Loutre", en: "" },
    fox: { fr: "Renard", nl: "Vosje", en: "" },
    Key: { fr: "", nl: "", en: "New" },
  });
  await page.getByRole("searchbox").fill("vos");
  // The export holds only the rows that the search has left.
  const { Sheets } = read(await download(page, "Export Excel"));
  expect(utils.sheet_to_json(Sheets.Translation, { header: 1 })).toEqual([
    ["Key", "fr", "nl", "en"],
    ["fox", "Renard", "Vosje", ""],
  ]);
  await page.getByRole("searchbox").fill("unicorn");
  await expect(button(page, "Export JSON")).toBeHidden();
});

test("no text is lost on its way through a workbook, a cell or a file that holds no table", async ({
  page,
}) => {
  await open(page, "Les traductions");
  const importJson = (table: object) =>
    importFile(page, "texts.json", "application/json", Buffer.from(JSON.stringify(table)));
  const importWorkbook = (bytes: Buffer) => importFile(page, "texts.xlsx", "application/octet-stream", bytes);
  const exported = async () => JSON.parse(String(await download(page, "Export JSON")));

  // These are texts that a workbook could change: marks that XML escapes, the "_x000D_" with which
  // it writes a carriage return, spaces at the ends, a number of sixteen digits beside the same
  // digits as text, the 32,767 characters that a cell can hold at most, and a key without texts.
  const table = {
    markup: { fr: "&lt;b&gt; <b>&amp;</b> &#10; _x000D_", nl: " een\ntwee\r\ndrie " },
    card: { fr: 6703100000004217, nl: "6703100000004217" },
    long: { fr: "é".repeat(32_767) },
    missing: {},
  };
  await importJson(table);
  const bytes = await download(page, "Export Excel");
  // Another table comes between, so that the next export can only stem from the workbook.
  await importJson({ fox: { fr: "Renard" } });
  await importWorkbook(bytes);
  await expect(page.getByRole("row")).toHaveCount(5);
  expect(await exported()).toEqual(table);

  await page.getByLabel("markup nl").press("Control+End");
  await page.getByLabel("markup nl").press("!");
  // One character more makes 32,768, which no cell can hold.
  await page.getByLabel("long fr").press("!");
  await press(page, "Export Excel");
  await expectAlert(page, '"long" has a text that is too long for a workbook.');
  await press(page, "Add a new Column");
  await page.getByLabel("Add a new Column").fill("fr");
  await press(page, "Add");
  await expectAlert(page, 'There is already a column "fr".');
  const cells = [
    [null, "fr"],
    ["fox", "Renard"],
  ];
  // The first file has a header that begins with an empty cell, the second is mere text. Neither
  // may replace the open table.
  for (const useless of [workbook(cells), Buffer.from("just,words")]) {
    await importWorkbook(useless);
    await expectAlert(page, "Nothing has changed: this file holds no table that begins with a header.");
  }
  // Here É is the single byte C9, which before a "c" is not valid UTF-8. The import must refuse
  // the file rather than take in a damaged text.
  const oldEncoding = Buffer.from('{"fox":{"fr":"Écureuil"}}', "latin1");
  await importFile(page, "texts.json", "application/json", oldEncoding);
  await expectAlert(page, "Nothing has changed");
  const edited = await exported();
  // Editing in the field turns the carriage return and line feed into a line feed alone. The cells
  // that were not edited stay as they were imported.
  expect(edited.markup).toEqual({ fr: table.markup.fr, nl: " een\ntwee\ndrie !" });
  expect(edited.card).toEqual(table.card);
});

test("a workbook of other columns comes back as it was", async ({ page }) => {
  await open(page, "Les traductions");
  const cells = [
    ["Name", "fr", "fr"],
    ["fox", "Renard", "Goupil"],
  ];
  // The empty row in the middle is dropped: the header and the fox are the two rows counted below.
  const bytes = workbook([cells[0], [], cells[1]]);
  await importFile(page, "texts.xlsx", "application/octet-stream", bytes);
  await expect(page.getByRole("row")).toHaveCount(2);
  const { Sheets } = read(await download(page, "Export Excel"));
  expect(utils.sheet_to_json(Sheets.Translation, { header: 1 })).toEqual(cells);

  // The file still comes, but with a warning: of two equal names in an object, parsing JSON keeps
  // only one.
  await download(page, "Export JSON");
  await expectAlert(page, '"fr" stands in the file more than once');
  // Both new rows are called "Key" at first, so now two keys clash as the columns did.
  await press(page, "Add a new Translation");
  await press(page, "Add a new Translation");
  await download(page, "Export JSON");
  await expectAlert(page, '"Key" stands in the file more than once');
});

test("numbers and dates come out of a workbook whole, wherever its table lies", async ({ page }) => {
  await open(page, "Les traductions");
  // The keys are the number formats of the cells. The same 46115 must come out as two different
  // texts, each in its cell's format, while the long number stays a number.
  const formats = { "@": 2900000001002, "m/d/yy": 46115, "yyyy-mm-dd": 46115, "0%": 0.5 };
  const cells = Object.entries(formats).map(([z, v]) => [z, { t: "n", z, v }]);
  // A header and four rows of two cells, begun at B3, fill B3:C7, the range replaced below.
  const sheet = utils.sheet_add_aoa({}, [["Key", "fr"], ...cells], { origin: "B3" });
  // It claims to go on to the last cell that a sheet can have.
  const archive = CFB.read(fileOf(sheet), { type: "buffer" });
  const part = CFB.find(archive, "/xl/worksheets/sheet1.xml");
  // The new range spans 16,384 columns and 1,048,576 rows, far too many for an import that visits
  // them cell by cell.
  part.content = Buffer.from(String(part.content).replace("B3:C7", "A1:XFD1048576"));
  // The content has grown by eight characters, and the size kept beside it must follow.
  part.size = part.content.length;
  const bytes = CFB.write(archive, { type: "buffer", fileType: "zip" });

  await importFile(page, "texts.xlsx", "application/octet-stream", bytes);
  await expect(page.getByRole("row")).toHaveCount(5);
  expect(JSON.parse(String(await download(page, "Export JSON")))).toEqual({
    "@": { fr: 2900000001002 },
    "m/d/yy": { fr: "03/04/2026" },
    "yyyy-mm-dd": { fr: "2026-04-03" },
    "0%": { fr: "50%" },
  });
});

test("off the web branch the editor says where it works", async ({ page }) => {
  await open(page, "Les traductions", "/gallery");
  // Awaited first, as the table would also be missing from a page that is still loading.
  await expect(page.getByText("À ouvrir sous /gallery?web-branch")).toBeVisible();
  await expect(page.getByRole("table")).toBeHidden();
});
