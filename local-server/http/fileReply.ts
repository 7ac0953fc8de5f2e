/*
 * Answers with a file from the disk: its headers with an ETag, then 304, 416, 206 or 200,
 * depending on what the request asks. `parseRange` works out the bytes, and the file is streamed
 * rather than loaded. The caller passes the file's stats, from which size, tag and range are all
 * taken.
 */
import { createReadStream, type Stats } from "node:fs";
import type { IncomingHttpHeaders, OutgoingHttpHeaders } from "node:http";
import { extname } from "node:path";
import { Readable } from "node:stream";
import { Reply } from "./Reply";

const types: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".csv": "text/csv; charset=utf-8",
  ".gif": "image/gif",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpeg": "image/jpeg",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".m4a": "audio/mp4",
  ".map": "application/json",
  ".mjs": "text/javascript; charset=utf-8",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".otf": "font/otf",
  ".pdf": "application/pdf",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".txt": "text/plain; charset=utf-8",
  ".wasm": "application/wasm",
  ".wav": "audio/wav",
  ".webm": "video/webm",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
  ".zip": "application/zip",
};

export function mimeTypeOf(fileName: string): string {
  return types[extname(fileName).toLowerCase()] ?? "application/octet-stream";
}

/**
 * "no-cache" lets a browser keep the file but makes it ask each time. The tag changes with size or
 * time of change; a size of 1000 begins it with "rs".
 */
export const getFileHeaders = (path: string, { size, mtimeMs }: Stats) => ({
  "content-type": mimeTypeOf(path),
  "cache-control": "no-cache",
  "x-content-type-options": "nosniff",
  etag: `"${size.toString(36)}-${Math.round(mtimeMs).toString(36)}"`,
});

/** The whole file, the one range that was asked for, or "not changed". */
export function fileReply(
  path: string,
  stats: Stats,
  request: IncomingHttpHeaders,
  extra: OutgoingHttpHeaders = {},
): Reply {
  // `extra` comes last, so a caller can replace a header such as "cache-control".
  const headers: OutgoingHttpHeaders = { ...getFileHeaders(path, stats), "accept-ranges": "bytes", ...extra };
  if (request["if-none-match"] === headers.etag) return new Reply("", headers, 304);

  const range = parseRange(request.range, stats.size);
  if (range === "unsatisfiable") {
    return new Reply("", { ...headers, "content-range": `bytes */${stats.size}` }, 416);
  }
  const { start, end } = range ?? { start: 0, end: stats.size - 1 };
  headers["content-length"] = end - start + 1;
  if (range) headers["content-range"] = `bytes ${start}-${end}/${stats.size}`;
  // An empty file would give an end of -1, which `createReadStream` refuses.
  const body = stats.size === 0 ? Readable.from([]) : createReadStream(path, { start, end });
  return new Reply(body, headers, range ? 206 : 200);
}

function parseRange(
  header: string | undefined,
  size: number,
): { start: number; end: number } | "unsatisfiable" | undefined {
  // Several ranges or another unit do not match, and the whole file is sent.
  const [, from = "", to = ""] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? [];
  if (!from && !to) return undefined;
  // "-500" asks for the last 500 bytes.
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (from && to && Number(to) < Number(from)) return undefined;
  // Of 1000 bytes, "bytes=900-2000" gives 900 to 999, "bytes=-500" gives 500 to 999, and
  // "bytes=1000-" cannot be satisfied.
  return start >= size ? "unsatisfiable" : { start, end };
}
