import { decode, encode } from "html-entities";
import { FilterXSS } from "xss";

const PLAIN_TAGS =
  `abbr address article aside b bdi bdo big blockquote br caption cite code col colgroup dd del details
  div dl dt em figcaption figure footer h1 h2 h3 h4 h5 h6 header hr i ins kbd li mark p pre q rp rt ruby s samp section
  small span strong sub summary sup table tbody tfoot thead time tr u ul var wbr`.split(/\s+/);

const OWN_ATTRIBUTES: Record<string, string[]> = {
  a: ["href", "name"],
  img: ["src", "alt", "width", "height"],
  audio: ["src", "controls"],
  video: ["src", "controls", "poster", "width", "height"],
  source: ["src", "type"],
  ol: ["start"],
  td: ["colspan", "rowspan"],
  th: ["colspan", "rowspan"],
};
const COMMON_ATTRIBUTES = ["id", "class", "title", "lang", "dir"];

/** On the web, or relative to the article: without a scheme. */
const ADDRESS = /^(?:https?:|[^:/?#]*(?:[/?#]|$))/i;

function isHarmless(tag: string, name: string, value: string): boolean {
  if (!["href", "src", "poster"].includes(name)) return true;
  return ADDRESS.test(value) || (tag === "img" && /^data:image\//i.test(value));
}

// This library needs no document, which phones don't have.
const filter = new FilterXSS({
  allowList: Object.fromEntries(
    [...PLAIN_TAGS, ...Object.keys(OWN_ATTRIBUTES)].map((tag) => [
      tag,
      [...COMMON_ATTRIBUTES, ...(OWN_ATTRIBUTES[tag] ?? [])],
    ]),
  ),
  stripIgnoreTag: true,
  // What stands in these is no text to be read.
  stripIgnoreTagBody: ["script", "style", "title", "iframe", "noscript", "template", "select", "textarea"],
  // Its own rule for addresses would drop a link like "next.html".
  onTagAttr: (tag, name, written, isAllowed) => {
    const value = decode(written, { scope: "attribute" }).trim();
    return isAllowed && isHarmless(tag, name, value) ? `${name}="${encode(value)}"` : "";
  },
});

/** Leaves the text, pictures and links of an article's HTML, and nothing that runs, submits or leads away by itself. */
export const cleanArticle = (html: string): string => filter.process(html);
