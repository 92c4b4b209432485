/*
 * Packs answers to GET requests in Brotli or gzip just before they leave, in a single onSend hook.
 * Text-like content with an etag is packed once and kept in memory under its encoding, etag and
 * address. Content without an etag is packed anew each time, and only from 1024 bytes on. The rest
 * goes out unpacked.
 */
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import type { FastifyInstance } from "fastify";

const text = /^(text\/|image\/svg|application\/(json|javascript|wasm))/;
const worthIt = 1024;

const packers = {
  br: (content: Buffer, quality: number) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } }),
  gzip: (content: Buffer, quality: number) => promisify(gzip)(content, { level: quality }),
};

/** Files are packed well and once for each version, answers of the moment quickly. */
export function addCompression(app: FastifyInstance) {
  const prepared = new Map<string, Promise<Buffer>>();

  app.addHook("onSend", async (request, reply, payload) => {
    // A missing header becomes the text "undefined", which names neither encoding.
    const accepted = String(request.headers["accept-encoding"]);
    const encoding = accepted.includes("br") ? "br" : accepted.includes("gzip") ? "gzip" : undefined;
    const packable =
      request.method === "GET" && reply.statusCode === 200 && !reply.hasHeader("content-encoding") && payload;
    if (!encoding || !packable || !text.test(String(reply.getHeader("content-type")))) return payload;

    const etag = reply.getHeader("etag");
    let packed: Buffer;
    if (etag) {
      const key = `${encoding} ${etag} ${request.url}`;
      const known = prepared.get(key) ?? read(payload).then((content) => packers[encoding](content, 8));
      // The promise is stored before it is awaited, so requests that arrive together share one
      // packing.
      prepared.set(key, known);
      packed = await known;
    } else {
      const content = await read(payload);
      // A stream is used up by now, so a short answer leaves as the buffer read from it.
      if (content.length < worthIt) return content;
      packed = await packers[encoding](content, 4);
    }
    reply.header("content-encoding", encoding).header("vary", "accept-encoding");
    // A length set for the unpacked content would no longer fit.
    reply.header("content-length", packed.length);
    return packed;
  });
}

async function read(payload: unknown): Promise<Buffer> {
  if (typeof payload === "string") return Buffer.from(payload);
  if (Buffer.isBuffer(payload)) return payload;
  const chunks: Buffer[] = [];
  for await (const chunk of payload as AsyncIterable<Buffer>) chunks.push(chunk);
  return Buffer.concat(chunks);
}
