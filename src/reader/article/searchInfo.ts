import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { isWebAddress } from "@/core/text/isWebAddress";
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

const PICTURE = /\.(png|jpe?g|gif)/i;

async function preview(address: string): Promise<LinkPreview> {
  const document = await parsePage(await downloadPage(address), address);
  const read = (selector: string, attribute = "content") =>
    document.querySelector(selector)?.getAttribute(attribute) ?? "";
  const toAddresses = (...paths: string[]) =>
    paths.filter((path) => path && URL.canParse(path, address)).map((path) => new URL(path, address).href);
  return {
    siteName: read('meta[property="og:site_name"]'),
    title: read('meta[property="og:title"]') || (document.querySelector("title")?.textContent ?? "").trim(),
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

/** Never fails: a page that tells nothing has an empty preview. Each page is asked once, and none with `isCachedOnly`. */
export async function searchInfo(address: string, isCachedOnly = false): Promise<LinkPreview> {
  // A preview is stored under its address, among the app's own keys.
  if (!isWebAddress(address)) return {};
  try {
    const known = await KeyValueStorage.getObject(address);
    if (known || isCachedOnly) return (known ?? {}) as LinkPreview;
    const found = await preview(address);
    await KeyValueStorage.saveObj(address, found);
    return found;
  } catch {
    return {};
  }
}
