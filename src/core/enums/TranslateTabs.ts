/**
 * Tabs for translating, with values that equal the member names.
 */
export enum TranslateTabs {
  google = "google",
  microsoft = "microsoft",
  ipa = "ipa",
}
