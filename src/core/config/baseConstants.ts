import { device } from "@/platform/device";
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { GoCategoryType } from "../enums/GoCategoryType";
import { favorite } from "../tables/favorite";
import { env } from "./env";

/** What `lv` calls this version. */
const label = device.appVersion;

const site = (title: string, url: string) => ({
  title,
  alias: title.replace(/\s/g, ""),
  image: new URL("/favicon.ico", url).href,
  url,
});

/** Addresses, limits and small tables of this build. */
export const baseConstants = {
  version: device.appVersion,
  lv: label,
  lv_android_review_mode: label,
  settings_api: env.SETTINGS_URL,
  graphUrl: env.GRAPHQL_URL,
  news_api: env.NEWS_URL,
  news_learn_api: `${env.NEWS_URL}-learn`,
  favoritedSiteUrl: `${env.LISTS_URL}/favorite-sites`,
  favoritedSiteLimit: 20,
  favoriteSiteDefault: [
    site("Simple English Wikipedia", "https://simple.wikipedia.org/"),
    site("Project Gutenberg", "https://www.gutenberg.org/"),
  ],
  /** Finds pages for what was typed in place of an address. */
  webSearchUrl: "https://www.google.com/search",
  microsoftTranslateUrl: `${env.OUTSIDE_URL}/translate`,
  imageUploadUrl: `${env.CONTENT_URL}/upload-image`,
  keyUpload: env.UPLOAD_KEY ?? "",
  imageUpload: { MAX_SIZE_IMAGE: 2000 },
  segmentKey: env.ANALYTICS_KEY ?? "",
  hashCode: "tovi",
  key_dev_mode: "key_dev_mode",
  defaultCategoryName: "Default wordbook",
  /** Of the word book that takes the phrases of the library. */
  libraryCategoryName: "search",
  generalDicId: "general",
  /** The categories that every version has, also while others are not yet released for it. */
  catReviewMode: Object.fromEntries(favorite.map(({ id }) => [id, true])),
  catFilter: { home: GoCategoryType.HOME, browser: GoCategoryType.BROWSER, both: GoCategoryType.BOTH },
  viewStatus: { watching: 1, finish: 2 },
  displayLanguages: Object.values(DisplayLanguage).map((code) => ({ code })),
  AI_TABS: { google: "Google", AI: "AI" },
  CUT_CLIP_MAX_SECOND: 300,
  DEFAULT_LENGTH_CLIP_SECOND: 60,
} as const;
