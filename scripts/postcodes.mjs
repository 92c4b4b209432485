// Makes the table of French postcodes anew, from the post's open data (Open Database License) as the package
// `codes-postaux` ships it. That package weighs 72 MB, so it is fetched for this run only. Commit what is written.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { project, run } from "./setup.mjs";

/** Communes that share their code with others, and by whose name the park's records know that code. */
const FIRST = ["10227", "01337"];

/** As the post writes it: "Saint-Bénigne" is "ST BENIGNE", "Paris 1er Arrondissement" is "PARIS". */
const localityOf = (commune) =>
  commune
    .replace(/ \d+(er|e) Arrondissement$/, "")
    .toUpperCase()
    .replaceAll("Œ", "OE")
    .normalize("NFD")
    .replace(/\p{Mark}/gu, "")
    .replace(/[^A-Z0-9]+/g, " ")
    .replace(/\bSAINT(E?)\b/g, "ST$1")
    .trim();

const folder = mkdtempSync(join(tmpdir(), "postcodes-"));
run("npm", [
  "install",
  "--no-save",
  "--ignore-scripts",
  "--no-audit",
  "--no-fund",
  "--prefix",
  folder,
  "codes-postaux@4",
]);
const records = JSON.parse(
  readFileSync(join(folder, "node_modules/codes-postaux/codes-postaux.json"), "utf8"),
);
rmSync(folder, { recursive: true });

// Only the first commune of a code is ever asked for.
const localities = {};
const preferred = records.filter(({ codeCommune }) => FIRST.includes(codeCommune));
for (const { codePostal, nomCommune } of [...preferred, ...records]) {
  localities[Number(codePostal)] ??= localityOf(nomCommune);
}

const rows = Object.entries(localities).map(([code, locality]) => `"${code}":"${locality}"`);
writeFileSync(join(project, "src/assets/postcodes/french.json"), `{\n${rows.join(",\n")}\n}\n`);
console.log(`${rows.length} postcodes written.`);
