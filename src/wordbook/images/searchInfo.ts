import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { reportFailure } from "@/core/utils/reportFailure";
import { getSingleImage } from "./imageSearch";

export interface LinkPreview {
  title: string;
  images: string[];
  favicons: string[];
}

const PICTURE = /\.(png|jpe?g|gif)/i;

/** The attributes of every tag of that name, by their names in small letters. */
const readTags = (page: string, name: string): Record<string, string | undefined>[] =>
  [...page.matchAll(new RegExp(`<${name}\\s([^>]*)>`, "gi"))].map(([, attributes = ""]) =>
    Object.fromEntries(
      [...attributes.matchAll(/([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g)].map(
        ([, key = "", double, single]) => [key.toLowerCase(), decodeHTMLEntities(double ?? single ?? "")],
      ),
    ),
  );

/** Reads the title and the pictures that a page names for its previews. */
export function readPreview(page: string, url: string): LinkPreview {
  const toAddresses = (links: (string | undefined)[]) =>
    links.flatMap((link) => (link ? (URL.parse(link, url)?.href ?? []) : []));
  const meta = readTags(page, "meta").map(({ property, name, content }) => ({
    key: property ?? name,
    content,
  }));
  const find = (key: string) => meta.filter((entry) => entry.key === key).map(({ content }) => content);
  const title = find("og:title")[0] ?? /<title[^>]*>([^<]*)/i.exec(page)?.[1] ?? "";
  const icons = readTags(page, "link").filter(({ rel = "" }) => /\bicon\b/i.test(rel));
  return {
    title: decodeHTMLEntities(title).trim(),
    images: toAddresses([...find("og:image"), ...find("twitter:image")]),
    favicons: toAddresses([...icons.map(({ href }) => href), "/favicon.ico"]),
  };
}

/**
 * What a page is called and looks like, kept once it is known. Nothing when it cannot be read, or when only what is
 * known already was asked for.
 */
export async function searchInfo(url: string, onlyKnown = false): Promise<Partial<LinkPreview>> {
  try {
    const known = await KeyValueStorage.getObject<LinkPreview>(url);
    if (known || onlyKnown) return known ?? {};
    const { data } = await httpClient.request<string>({ method: "get", url, responseType: "text" });
    const preview = readPreview(data, url);
    preview.images = preview.images.filter((image) => PICTURE.test(image));
    if (preview.images.length === 0) {
      const image = await getSingleImage(url);
      if (image) preview.images = [image];
    }
    await KeyValueStorage.saveObj(url, preview);
    return preview;
  } catch (failure) {
    reportFailure(failure, "link preview");
    return {};
  }
}
