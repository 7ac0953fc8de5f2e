import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { isWebAddress } from "@/core/text/isWebAddress";
import { createTurns } from "@/core/utils/createTurns";
import { storage } from "@/platform/storage";
import { getSingleImage } from "@/wordbook/images/imageSearch";
import { downloadPage } from "./downloadPage";
import { parsePage } from "./parsePage";

/** How a page presents itself. */
export interface LinkPreview {
  siteName?: string;
  title?: string;
  images?: string[];
  favicons?: string[];
}

/** Nobody reads more of a title, and no browser opens longer addresses. */
const LONGEST_TITLE = 300;
const LONGEST_ADDRESS = 2000;
const MOST_PREVIEWS = 200;
/** The addresses of the stored previews, the newest last. */
const KEPT = KeyStorage.LINK_PREVIEWS;
const inTurn = createTurns();

const PICTURE = /\.(png|jpe?g|gif)/i;

async function preview(address: string): Promise<LinkPreview> {
  const document = await parsePage(await downloadPage(address), address);
  const read = (selector: string, attribute = "content") =>
    document.querySelector(selector)?.getAttribute(attribute) ?? "";
  const toAddresses = (...paths: string[]) =>
    paths
      .filter((path) => path && path.length <= LONGEST_ADDRESS && URL.canParse(path, address))
      .map((path) => new URL(path, address).href);
  return {
    siteName: read('meta[property="og:site_name"]').slice(0, LONGEST_TITLE),
    title: (
      read('meta[property="og:title"]') || (document.querySelector("title")?.textContent ?? "").trim()
    ).slice(0, LONGEST_TITLE),
    images: await choosePictures(toAddresses(read('meta[property="og:image"]')), address),
    favicons: toAddresses(read('link[rel~="icon"]', "href") || "/favicon.ico"),
  };
}

/** Without one of its own, a page gets a picture from the web. Its query and fragment may hold secrets, and stay here. */
async function choosePictures(images: readonly string[], address: string): Promise<string[]> {
  const pictures = images.filter((image) => PICTURE.test(image));
  if (pictures.length > 0) return pictures;
  const found = await getSingleImage(address.replace(/[?#].*/s, ""));
  return found ? [found] : [];
}

/** Stores a preview under its address. Those that are not among the newest go, so that they never fill the device. */
async function keep(address: string, found: LinkPreview): Promise<void> {
  const kept = (await KeyValueStorage.getObject<string[]>(KEPT)) ?? [];
  const newest = [...kept.filter((known) => known !== address), address].slice(-MOST_PREVIEWS);
  for (const key of await storage.getKeys())
    if (isWebAddress(key) && !newest.includes(key)) await KeyValueStorage.delete(key);
  await KeyValueStorage.saveObj(KEPT, newest);
  await KeyValueStorage.saveObj(address, found);
}

/** Never fails: a page that tells nothing has an empty preview. Each page is asked once, and none with `isCachedOnly`. */
export async function searchInfo(address: string, isCachedOnly = false): Promise<LinkPreview> {
  // A preview is stored under its address, among the app's own keys.
  if (!isWebAddress(address)) return {};
  try {
    const known = await KeyValueStorage.getObject(address);
    if (known || isCachedOnly) return (known ?? {}) as LinkPreview;
    const found = await preview(address);
    if (address.length <= LONGEST_ADDRESS) await inTurn(() => keep(address, found));
    return found;
  } catch {
    return {};
  }
}
