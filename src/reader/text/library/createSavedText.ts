/*
 * Builds the library record of a text: what was saved before mostly wins over what the source
 * brings, while the text and `updatedAt` are taken anew.
 */
import { random } from "@/platform/random";
import type { SavedText } from "../../library/SaveClipboardDelegate";
import type { TextSource } from "../TextSource";

const TITLE = 20;

/** A text without a name is called by how its first line begins. */
export function createSavedText({
  text,
  fromWeb,
  url,
  webTitle,
  imgSrc,
  savedClipBoardObj: saved,
}: TextSource): SavedText {
  const now = new Date();
  // `||` lets an empty saved title give way, while `??` keeps a saved `fromWeb` of false.
  return {
    id: saved?.id ?? random.uuid(),
    text,
    title: saved?.title || webTitle || text.trim().split("\n", 1)[0]?.slice(0, TITLE),
    webTitle: saved?.webTitle || webTitle,
    fromWeb: saved?.fromWeb ?? fromWeb,
    url: saved?.url || url,
    image: saved?.image || imgSrc,
    createdAt: saved?.createdAt ?? now,
    updatedAt: now,
  };
}
