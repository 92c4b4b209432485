/** @jest-environment node */
import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createServer } from "./app";

// Runs a real server on a temporary folder, because compression, headers and the handling of paths
// only show in real answers.
test("the built app comes from the same address: any route opens it, files keep their type", async () => {
  const site = await mkdtemp(join(tmpdir(), "site-"));
  // Sixteen times "0a" makes the 32 hex digits by which addSite recognises a hashed name and sends
  // "immutable".
  const script = `entry-${"0a".repeat(16)}.js`;
  await writeFile(join(site, "index.html"), "<html>Wildmere</html>");
  // The statement has 20 characters, so 1000 copies give the 20,000 expected below, counted after
  // fetch has unpacked the answer.
  await writeFile(join(site, script), "console.log('lion');".repeat(1000));
  await writeFile(join(site, "reader.wasm"), "\0asm");
  const server = await createServer({ site });
  const get = async (path: string) => {
    const response = await fetch(`${server.origin}${path}`);
    const { status, headers } = response;
    return {
      status,
      type: headers.get("content-type"),
      cache: headers.get("cache-control"),
      packed: headers.get("content-encoding"),
      text: await response.text(),
    };
  };

  try {
    const page = { status: 200, cache: "no-cache", text: "<html>Wildmere</html>" };
    expect(await get("/")).toMatchObject(page);
    expect(await get("/fr-BE/map/details?id=3")).toMatchObject(page);
    // The second answer is the one prepared by the first.
    for (const read of [await get(`/${script}`), await get(`/${script}`)]) {
      expect(read).toMatchObject({
        status: 200,
        packed: expect.stringMatching(/^(br|gzip)$/),
        cache: expect.stringContaining("immutable"),
      });
      expect(read.text).toHaveLength(20_000);
    }
    expect(await get("/reader.wasm")).toMatchObject({ type: "application/wasm", text: "\0asm" });
    // A path with a file extension must not fall back to the page.
    expect((await get("/missing.js")).status).toBe(404);
    // The encoded slashes keep fetch from resolving the dots itself, so they reach the server.
    expect((await get("/..%2f..%2fpackage.json")).text).not.toContain("dependencies");
  } finally {
    // Runs after a failed expectation too, the server closing before its folder goes.
    await server.close();
    await rm(site, { recursive: true });
  }
});
