import { decodeHTMLAttribute } from "entities/decode";
import { escapeUTF8 } from "entities/escape";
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

const ATTRIBUTE = /([^\s"'<>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'<>=`]+)))?/g;

/** The library's own way through a tag takes a minute for one with thousands of attributes. */
function cleanTag(tag: string, written: string): string {
  const allowed = [...COMMON_ATTRIBUTES, ...(OWN_ATTRIBUTES[tag] ?? [])];
  const attributes = [...written.slice(tag.length + 1).matchAll(ATTRIBUTE)].map(
    ([, name = "", double, single, bare]) => {
      if (!allowed.includes(name.toLowerCase())) return "";
      const value = decodeHTMLAttribute(double ?? single ?? bare ?? "").trim();
      return isHarmless(tag, name.toLowerCase(), value)
        ? ` ${name.toLowerCase()}="${escapeUTF8(value)}"`
        : "";
    },
  );
  return `<${tag}${attributes.join("")}>`;
}

// This library needs no document, which phones don't have.
const filter = new FilterXSS({
  allowList: Object.fromEntries([...PLAIN_TAGS, ...Object.keys(OWN_ATTRIBUTES)].map((tag) => [tag, []])),
  stripIgnoreTag: true,
  onTag: (tag, written, { isWhite, isClosing }) =>
    isWhite && !isClosing ? cleanTag(tag, written) : undefined,
  // What stands in these is no text to be read.
  stripIgnoreTagBody: ["script", "style", "title", "iframe", "noscript", "template", "select", "textarea"],
});

/** Leaves the text, pictures and links of an article's HTML, and nothing that runs, submits or leads away by itself. */
export const cleanArticle = (html: string): string => filter.process(html);
