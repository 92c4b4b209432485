/*
 * Shows two tables: one of made-up feedings that can be edited and shortened, and one of the
 * application's own translations. The first keeps its list in state, and its row callbacks replace
 * that list, from which the rows are then built anew. The second builds its rows once and leaves
 * them alone. Both share the same search and empty-table texts.
 */
import { translate } from "framework";
import { useMemo, useState } from "react";
import { type TableRow, TableView, type TranslationRow, TranslationTableView } from "velmora-ui";
import { Translations } from "../../src/Common/translations";
import { Page } from "./Page";

/**
 * The feedings run through these seven in turn, with portions from 1 to 12. Index 9 gives number
 * 10, animal 9 % 7 = 2, a Fox, and 1 + 45 % 12 = 10 portions.
 */
const species = ["Lion", "Otter", "Fox", "Panda", "Zebra", "Ibis", "Yak"];

/** What the keepers have fed: a number, an animal, and how many portions it got. */
const feedings = Array.from({ length: 300 }, (_, index) => ({
  number: index + 1,
  animal: species[index % species.length],
  portions: 1 + ((index * 5) % 12),
}));

/**
 * A function, so that the texts are translated at each render and not once when the module loads.
 */
const words = () => ({
  textInFrontForResearch: translate("gallery.search"),
  nothingToDisplayText: translate("gallery.nothing"),
});

/** The pencil gives one portion more. */
export function TablePage() {
  const [list, setList] = useState(feedings);
  // The table drops its search and its sort for every new list.
  const rows = useMemo(
    () =>
      list.map(
        (feeding): TableRow => ({
          data: [feeding.number, feeding.animal, feeding.portions],
          isEditable: true,
          isDeletable: feeding.animal !== "Lion",
          // Copies the one feeding and keeps the other objects, so the shared `feedings` stay
          // unchanged and a new mount starts from them. Rows are matched by identity, which works
          // because the rows are rebuilt with every new list.
          editCallback: () =>
            setList(list.map((one) => (one === feeding ? { ...one, portions: one.portions + 1 } : one))),
          // The numbers are not counted anew: with number 5 deleted, 4 is followed by 6.
          deleteCallback: () => setList(list.filter((one) => one !== feeding)),
        }),
      ),
    [list],
  );
  return (
    <Page title="gallery.table">
      <TableView
        data={rows}
        headers={["#", "Animal", "Portions"]}
        numberItemsPerPage={10}
        isSortable
        isLastColumnActions
        {...words()}
      />
    </Page>
  );
}

/**
 * The order here sets both the column headers and the cells of a row, so the two stay aligned.
 */
const languages = ["fr-BE", "nl-BE", "en-GB"] as const;

const ownRows = (): TranslationRow[] =>
  Object.entries(Translations).map(([key, texts], id) => ({
    id,
    data: [key, ...languages.map((language) => texts[language])],
  }));

export function EditorPage() {
  // Passing the function itself makes React call it on the first render only; the table then gets
  // the same array each time.
  const [rows] = useState(ownRows);
  return (
    <Page title="gallery.editor">
      <TranslationTableView
        headers={["Key", ...languages]}
        data={rows}
        numberItemsPerPage={12}
        isSortable
        exportExcel
        exportJson
        dontWorkOnMobile={translate("gallery.editor.elsewhere")}
        {...words()}
      />
    </Page>
  );
}
