import { get } from "@/core/config/remoteSettings";
import { decodeURICustom } from "@/core/text/decodeURICustom";

/** What an address from outside points to. */
export type DeepLink =
  { kind: "video" | "collection"; address: string } | { kind: "course"; ids: string[] } | { kind: "none" };

const VIDEO_KINDS = new Set(["video", "videos", "movies", "tvshows"]);

/** Ids go into requests, so nothing else may come with them. */
const toId = (text: string): string => {
  const id = decodeURICustom(text);
  return /^[\w-]+$/.test(id) ? id : "";
};

/** Without scheme and query. Some senders put the whole web address behind the app's own scheme. */
const getPath = (address: string): string => (address.split(/[?#]/, 1)[0] ?? "").replace(/^.*:\/\//, "");

/**
 * `tovi://video/ID`, `tovi://collection/TITLE/ID` and `tovi://course/COURSE/UNIT/LESSON/CARD`; shared web
 * addresses have more in front.
 */
export function parseDeepLink(address: string): DeepLink {
  const segments = getPath(address.trim()).split("/").filter(Boolean);
  const collection = get("shareDataCourse").course.uri;
  for (const [index, segment] of segments.entries()) {
    if (segment === collection) return { kind: "collection", address };
    if (VIDEO_KINDS.has(segment)) return { kind: "video", address };
    if (segment === "course") return { kind: "course", ids: segments.slice(index + 1).map(toId) };
  }
  return { kind: "none" };
}

/** The id to ask the server for; empty when the last part of the path is none. */
function makeUpRoute(path: string, lastSegment: string): string {
  const id = toId(lastSegment);
  // A series is asked for by one of its episodes.
  const isSeries = id && path.split("/")[1] === "tvshows" && !id.includes("-");
  return isSeries ? `${id}-1-1` : id;
}

/** The last part of an address with its query, and the id to ask the server for; nothing when there is no such part. */
export function parseRoute(address: string): { slug: string; route: string } | undefined {
  const path = getPath(address).replace(/\/$/, "");
  const segments = path.split("/");
  const last = segments.at(-1);
  if (segments.length < 2 || !last) return undefined;
  return { slug: last + (/[?#].*$/s.exec(address)?.[0] ?? ""), route: makeUpRoute(path, last) };
}
