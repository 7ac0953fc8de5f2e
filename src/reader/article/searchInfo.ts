import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { downloadPage } from "./downloadPage";
import { parsePage } from "./parsePage";

/** How a page presents itself. */
export interface LinkPreview {
  siteName?: string;
  title?: string;
  images?: string[];
  favicons?: string[];
}

async function preview(address: string): Promise<LinkPreview> {
  const document = await parsePage(await downloadPage(address), address);
  const read = (selector: string, attribute = "content") =>
    document.querySelector(selector)?.getAttribute(attribute) ?? "";
  const toAddresses = (...paths: string[]) =>
    paths.filter((path) => path && URL.canParse(path, address)).map((path) => new URL(path, address).href);
  return {
    siteName: read('meta[property="og:site_name"]'),
    title: read('meta[property="og:title"]') || (document.querySelector("title")?.textContent ?? "").trim(),
    images: toAddresses(read('meta[property="og:image"]')),
    favicons: toAddresses(read('link[rel~="icon"]', "href") || "/favicon.ico"),
  };
}

/** Never fails: a page that tells nothing has an empty preview. Each page is asked once. */
export async function searchInfo(address: string): Promise<LinkPreview> {
  try {
    const known = await KeyValueStorage.getObject(address);
    if (known) return known as LinkPreview;
    const found = await preview(address);
    await KeyValueStorage.saveObj(address, found);
    return found;
  } catch {
    return {};
  }
}
