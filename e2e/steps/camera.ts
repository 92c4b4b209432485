// A real QR picture before a browser's camera.
import { readFileSync } from "node:fs";
import { chromium, type LaunchOptions, type Page, test } from "@playwright/test";
import sharp from "sharp";
import { prepareZXingModule, writeBarcode } from "zxing-wasm/writer";

interface Setting {
  baseURL?: string;
  launchOptions: LaunchOptions;
}

/** A browser is told at its launch what its camera sees, so the walk gets one of its own. */
export async function withCameraOn(code: string, setting: Setting, walk: (page: Page) => Promise<void>) {
  const { baseURL, launchOptions } = setting;
  const wasmBinary = readFileSync(require.resolve("zxing-wasm/writer/zxing_writer.wasm"))
    .buffer as ArrayBuffer;
  prepareZXingModule({ overrides: { wasmBinary } });
  const { svg } = await writeBarcode(code, { format: "QRCode", scale: 12 });
  const film = test.info().outputPath("camera.mjpeg");
  await sharp(Buffer.from(svg)).resize(640, 480, { fit: "contain", background: "white" }).jpeg().toFile(film);

  const camera = ["--use-fake-ui-for-media-stream", "--use-fake-device-for-media-stream"];
  const args = [...(launchOptions.args ?? []), ...camera, `--use-file-for-fake-video-capture=${film}`];
  const browser = await chromium.launch({ ...launchOptions, args });
  try {
    await walk(await browser.newPage({ baseURL }));
  } finally {
    await browser.close();
  }
}
