/*
 * Turns the source names of a dictionary answer into attributions, one for each distinct name that
 * is not empty, in order of first appearance.
 */
import { AttributionHelper } from "../../AttributionHelper";

export interface Attribution {
  sourceName: string;
  sourceLink?: string;
  license?: string;
  licenseLink?: string;
}

const helper = new AttributionHelper();

/** Whom to thank for what a dictionary says about a term. */
export const getAttributions = (sources: readonly string[], term: string): Attribution[] =>
  [...new Set(sources)].filter(Boolean).map((source) => {
    // A source without a license still gets its entry, just without a license link.
    const license = helper.getLicenseBySource(source);
    return {
      sourceName: helper.formatSource(source),
      sourceLink: helper.generateLinkBySource(source, { term: encodeURIComponent(term) }),
      license,
      licenseLink: license && helper.getLinkByLicense(license),
    };
  });
