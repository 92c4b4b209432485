import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync } from "node:fs";
import { readFile, rename, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";

/** Changes with the code that paints, so that nobody is shown the pictures of an older version. */
function version(): string {
  const sources = [__dirname, join(__dirname, "../tiles")].flatMap((folder) =>
    readdirSync(folder)
      .sort()
      .map((file) => join(folder, file)),
  );
  const hash = createHash("sha1");
  const others = ["../../data/parkPlan.ts", "../park/newsPictures.ts"].map((file) => join(__dirname, file));
  for (const file of [...sources, ...others]) hash.update(readFileSync(file));
  return hash.digest("hex").slice(0, 12);
}

const memory = new Map<string, Promise<Buffer>>();
const atMost = 10000;
let folder: string | undefined;

async function fromDisk(key: string, paint: () => Promise<Buffer>): Promise<Buffer> {
  if (!folder) {
    folder = join(tmpdir(), "wildmere-pictures", version());
    mkdirSync(folder, { recursive: true });
  }
  const file = join(folder, createHash("sha1").update(key).digest("hex"));
  const known = await readFile(file).catch(() => undefined);
  if (known) return known;
  const painted = await paint();
  // Another server may paint the same picture at this moment: whole files only. A full disk is no reason to fail.
  const own = `${file}.${process.pid}`;
  writeFile(own, painted)
    .then(() => rename(own, file))
    .catch(() => undefined);
  return painted;
}

/**
 * A picture is painted once: it stays in memory while the server runs, the oldest making room, and in the
 * machine's temporary folder for the next start.
 */
export function kept(key: string, paint: () => Promise<Buffer>): Promise<Buffer> {
  const known = memory.get(key);
  if (known) return known;
  const picture = fromDisk(key, paint);
  memory.set(key, picture);
  picture.catch(() => memory.delete(key));
  if (memory.size > atMost) memory.delete(memory.keys().next().value as string);
  return picture;
}
