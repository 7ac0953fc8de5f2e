const WIKTIONARY = "wiktionary";
const SHARE_ALIKE = "CC SA-BY 3.0";
/** Shown with their first letter in upper case. */
const NAMED_SOURCES = [WIKTIONARY, "google", "wikibooks"];
const OWN_PREFIX = "Zo";

/** How screens credit the sources of public terms and sets. */
export class AttributionHelper {
  formatSource(source: string): string {
    if (NAMED_SOURCES.includes(source)) return source.charAt(0).toUpperCase() + source.slice(1);
    return source.startsWith(OWN_PREFIX) ? "WendDojo" : source;
  }

  getLicenseBySource(source: string): string | undefined {
    return source === WIKTIONARY ? SHARE_ALIKE : undefined;
  }

  getLinkByLicense(license: string): string | undefined {
    return license === SHARE_ALIKE ? "https://creativecommons.org/licenses/by-sa/3.0/" : undefined;
  }

  /** The source's page about the term. */
  generateLinkBySource(source: string, { term = "" }: { term?: string }): string | undefined {
    return source === WIKTIONARY ? `https://en.wiktionary.org/wiki/${term}` : undefined;
  }
}
