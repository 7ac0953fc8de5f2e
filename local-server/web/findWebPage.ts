import { type Stats, statSync } from "node:fs";
import type { IncomingHttpHeaders } from "node:http";
import { join, resolve, sep } from "node:path";
import { BUILD_LIST_PATH } from "@/platform/installation/BuildList";
import { chooseEncoding } from "../http/compression";
import { fileReply, getFileHeaders, mimeTypeOf } from "../http/fileReply";
import { Reply } from "../http/Reply";
import type { ServerOptions } from "../ServerOptions";
import { pagePolicy } from "./pagePolicy";
import { HASHED, WebBuild } from "./WebBuild";

/** A file of the built web app. Its screens have no files of their own: the browser gets the one page for them. */
export async function findWebPage(
  { webRoot, offersBuild = true }: ServerOptions,
  request: IncomingHttpHeaders,
  { pathname }: URL,
  mayBeScreen: boolean,
): Promise<Reply | undefined> {
  const build = webRoot ? WebBuild.find(webRoot) : undefined;
  if (!build) return undefined;
  if (offersBuild && pathname === BUILD_LIST_PATH) return Reply.json(build.offer.list);

  const path = resolve(build.root, `.${decode(pathname)}`);
  const isPage = pathname === "/" || path === join(build.root, "index.html");
  const stats = !isPage && path.startsWith(build.root + sep) ? findFile(path) : undefined;
  if (stats) return buildFileReply(build, path, stats, request);

  if (!isPage && !(mayBeScreen && request.accept?.includes("text/html"))) return undefined;
  return new Reply(offersBuild ? build.offer.page : build.page, {
    "content-type": mimeTypeOf("index.html"),
    "cache-control": "no-cache",
    "content-security-policy": pagePolicy,
    "x-content-type-options": "nosniff",
  });
}

async function buildFileReply(
  build: WebBuild,
  path: string,
  stats: Stats,
  request: IncomingHttpHeaders,
): Promise<Reply> {
  const caching = {
    "cache-control": HASHED.test(path) ? "public, max-age=31536000, immutable" : "no-cache",
    vary: "accept-encoding",
  };
  // A range counts the bytes of the file as it is.
  const encoding = request.range ? undefined : chooseEncoding(request, mimeTypeOf(path), stats.size);
  if (!encoding) return fileReply(path, stats, request, caching);

  const plain = getFileHeaders(path, stats);
  const headers = { ...plain, ...caching, etag: `W/${plain.etag}`, "content-encoding": encoding };
  if (request["if-none-match"] === headers.etag) return new Reply("", headers, 304);
  return new Reply(await build.getCompressed(path, encoding), headers);
}

function findFile(path: string): Stats | undefined {
  try {
    const stats = statSync(path);
    return stats.isFile() ? stats : undefined;
  } catch {
    // Also a name that is too long for the disk, or one that goes on behind a file's.
    return undefined;
  }
}

function decode(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
