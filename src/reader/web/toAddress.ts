import { baseConstants } from "@/core/config/baseConstants";

/** What the learner typed as the address of a page: one without a dot is searched for. */
export function toAddress(typed: string): string {
  const text = typed.trim();
  if (/^https?:\/\/[^\s/]/i.test(text) && URL.canParse(text)) return text;
  if (/\s/.test(text) || !text.includes("."))
    return `${baseConstants.webSearchUrl}?${new URLSearchParams({ q: text })}`;
  const address = text.replace(/^https?:\/\//i, "");
  const host = address.replace(/[/?#].*/s, "");
  const hasSubdomain = host.split(".").length > 2 || /^www\./i.test(host);
  return `https://${hasSubdomain ? "" : "www."}${address}`;
}
