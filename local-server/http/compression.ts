import type { IncomingHttpHeaders } from "node:http";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";

export type Encoding = "br" | "gzip";

/** Less than this fits into one packet anyway. */
const SMALLEST = 1400;
/** Pictures, recordings, WOFF2 and archives are packed already. */
const COMPRESSIBLE = /^(text\/|application\/(json|wasm)|image\/(svg|x-icon)|font\/[ot]tf|audio\/wav)/;
/** A caller is waiting: Brotli's highest quality saves another tenth, and takes thirty times as long. */
const BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } };

/** The best encoding that the caller accepts; nothing where compressing is not worth it. */
export function chooseEncoding(
  request: IncomingHttpHeaders,
  type: string,
  size: number,
): Encoding | undefined {
  if (size < SMALLEST || !COMPRESSIBLE.test(type)) return undefined;
  const accepted = String(request["accept-encoding"] ?? "")
    .split(",")
    .filter((entry) => !/;\s*q=0(\.0*)?\s*$/.test(entry))
    .map((entry) => entry.split(";")[0]?.trim());
  return (["br", "gzip"] as const).find((encoding) => accepted.includes(encoding));
}

/** On another thread, so that other requests are answered meanwhile. */
export const compress = (content: string | Buffer, encoding: Encoding): Promise<Buffer> =>
  encoding === "br" ? promisify(brotliCompress)(content, BROTLI) : promisify(gzip)(content);
