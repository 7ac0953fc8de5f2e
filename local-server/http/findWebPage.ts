/*
 * Maps the path of a URL to a file under `webRoot` and falls back to index.html when a browser
 * navigates. Without a web root, or when neither file exists, it gives undefined and leaves the
 * answer to its caller.
 */
import { type Stats, statSync } from "node:fs";
import type { IncomingMessage } from "node:http";
import { join, resolve, sep } from "node:path";
import type { ServerContext } from "../ServerContext";
import { fileReply } from "./fileReply";
import type { Reply } from "./Reply";

/** A file of the built web app. Its screens have no files of their own: the browser gets the one page for them. */
export function findWebPage(context: ServerContext, request: IncomingMessage, url: URL): Reply | undefined {
  const { webRoot } = context.options;
  if (!webRoot) return undefined;
  const path = resolve(webRoot, `.${decode(url.pathname)}`);
  // Checked after decoding and resolving, so ".." cannot lead out. The separator keeps out a
  // sibling folder whose name merely begins the same.
  const isInside = path.startsWith(resolve(webRoot) + sep);
  const file = isInside ? findFile(path) : undefined;
  if (file) {
    // Metro names these after their content.
    const isImmutable = url.pathname.startsWith("/_expo/static/");
    const cacheControl = isImmutable ? "public, max-age=31536000, immutable" : "no-cache";
    return fileReply(path, file, request.headers, { "cache-control": cacheControl });
  }
  const isNavigation = url.pathname === "/" || request.headers.accept?.includes("text/html");
  const index = join(webRoot, "index.html");
  const page = isNavigation ? findFile(index) : undefined;
  return page && fileReply(index, page, request.headers);
}

function findFile(path: string): Stats | undefined {
  const stats = statSync(path, { throwIfNoEntry: false });
  return stats?.isFile() ? stats : undefined;
}

/**
 * A malformed escape leaves the path as it was. Null characters go, because `statSync` throws on
 * them.
 */
function decode(path: string): string {
  try {
    return decodeURIComponent(path).replaceAll("\0", "");
  } catch {
    return path;
  }
}
