/** Reads the HTML of a page, as links in it are meant: from its own address. */
export async function parsePage(html: string, url: string): Promise<Document> {
  const { parseHTML } = await import("linkedom/cached");
  // Pages may leave these marks out, which this parser doesn't forgive.
  const titleStart = html.search(/<title[\s>]/i);
  const titled = titleStart < 0 ? "" : html.slice(titleStart);
  const title = titled.slice(0, titled.search(/<\/title>/i) + "</title>".length);
  const whole = /<body[\s>]/i.test(html)
    ? html
    : `<html><head>${title}</head><body>${html.replace(/<!doctype[^<>]*>|<\/?(?:html|head)\b[^<>]*>/gi, "")}</body></html>`;
  const document = parseHTML(whole).document as unknown as Document;
  Object.defineProperty(document, "baseURI", { value: url });
  return document;
}
