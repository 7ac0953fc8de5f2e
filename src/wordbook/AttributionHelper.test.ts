/*
 * Checks name, licence and links for each kind of source. A row with only two entries expects
 * neither licence nor links: "Wiktionary" with a capital keeps its name but has no licence, and
 * "MyZo" shows that the prefix counts only at the start.
 */
import { AttributionHelper } from "./AttributionHelper";

test.each([
  [
    "wiktionary",
    "Wiktionary",
    "CC SA-BY 3.0",
    "https://creativecommons.org/licenses/by-sa/3.0/",
    "https://en.wiktionary.org/wiki/ice cream",
  ],
  ["google", "Google"],
  ["Wiktionary", "Wiktionary"],
  ["Zodict", "WendDojo"],
  ["MyZo", "MyZo"],
])("%s is credited as %s, with licence and links where it has them", (source, name, ...others) => {
  const helper = new AttributionHelper();
  const license = helper.getLicenseBySource(source);
  const link = helper.generateLinkBySource(source, { term: "ice cream" });
  expect(helper.formatSource(source)).toBe(name);
  expect([license, helper.getLinkByLicense(license ?? ""), link]).toEqual(
    others.length > 0 ? others : [undefined, undefined, undefined],
  );
});
