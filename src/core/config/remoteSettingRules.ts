import { z } from "zod";
import { anyText, boolean, list, number, record, text } from "../validator/rules";
import { serviceNames } from "./createRawEnv";
import { env } from "./env";

const toUrl = (address: string): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const own = [env.SERVER_URL, ...serviceNames.map((name) => env[name])].map(
  (address) => toUrl(address)?.origin,
);
const hosts = (env.TRUSTED_HOSTS ?? "").split(",").map((host) => host.trim().toLowerCase());

/**
 * Whether an address that came over the network may be asked or opened: the servers this build was made for,
 * and over HTTPS the hosts it names. Whoever forges the settings cannot lead tokens or learners elsewhere.
 */
function isTrustedAddress(address: string): boolean {
  const url = toUrl(address);
  if (!url) return false;
  return own.includes(url.origin) || (url.protocol === "https:" && hosts.includes(url.hostname));
}

/** A null switches off. */
export const flag = boolean.nullable().transform((value) => value ?? false);

export const address = text.refine(isTrustedAddress, { message: "leads to a host that is not trusted" });

/** Empty where there is nothing to open. */
export const optionalAddress = z.union([address, z.literal(""), z.null()]).transform((value) => value ?? "");

export const storeAddress = text.regex(/^https:\/\/(apps\.apple\.com|play\.google\.com)\//);

/** Joined to the address of a service, which it must not be able to leave. */
export const relativePath = text.regex(/^(?!.*(:|\\|\/\/|\.\.))[^/]/);

export const texts = list(text);

/** Labels of app versions. One text holds several, separated by commas or spaces. */
export const labels = z.union([
  list(anyText),
  text.transform((value) => value.split(/[\s,;]+/).filter(Boolean)),
]);

export const expression = text.refine((source) => {
  try {
    return Boolean(new RegExp(source));
  } catch {
    return false;
  }
});

export const webPage = text.regex(/^https:\/\//);

const site = record({
  alias: text,
  image: anyText,
  title: text,
  url: webPage,
});

export type SuggestedSite = z.infer<typeof site>;

/** By language code. */
export const sites = z.record(z.string(), list(site));

const texts3 = { en: text, vi: text, zh: text };

export const speakingBand = record({
  /** The share of the score from which the band holds. */
  point: number,
  color: text,
  note: list(record({ icon: text, ...texts3 })),
  isIncrementNote: boolean,
  from: number,
  to: number,
});
