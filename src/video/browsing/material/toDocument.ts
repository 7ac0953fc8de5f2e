import { decodeURICustom } from "@/core/text/decodeURICustom";
import type { PickedDocument } from "@/platform/documents";

/** The document at an address that came from outside the app. Undefined for anything but a file on this device. */
export function toDocument(uri: string): PickedDocument | undefined {
  const [, scheme, path] = /^(file|content):\/\/([^?#]+)/i.exec(uri) ?? [];
  if (!scheme || !path) return undefined;
  // The last segment of a content address holds the real path, behind the name of its storage.
  const separator = scheme.toLowerCase() === "content" ? /[/:]/ : "/";
  const name = decodeURICustom(path).split(separator).at(-1);
  return name ? { name, uri } : undefined;
}
