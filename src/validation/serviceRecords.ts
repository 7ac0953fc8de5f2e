import { resolverOf } from "@/core/validator/AbstractResolver";
import {
  anyRecord,
  anyText,
  boolean,
  integer,
  list,
  number,
  pattern,
  record,
  text,
} from "@/core/validator/rules";
import { LanguagePairResolver, LanguageResolver } from "./entities";

// What servers and outside services tell that is no record of the word book.

export class AppConfigResolver extends resolverOf(anyRecord) {}
export class AdConfigResolver extends resolverOf({
  isEnabled: boolean.optional(),
  termsBetweenAds: integer.refine((terms) => terms > 0, "must be above 0").optional(),
}) {}
/** No ad is an answer too. */
export class AdReplyResolver extends resolverOf({
  ad: record({ title: text, text: anyText, image: pattern(/^https?:\/\//) }).nullish(),
}) {}
export class SyncConfigResolver extends resolverOf({
  uploadLimit: number,
  downloadLimit: number,
  minDelay: number,
  maxDelay: number,
  incrementDelayOnError: number,
}) {}
export class RemoteConfigResolver extends resolverOf({
  languages: list(record(LanguageResolver)),
  supportedLanguagePairs: list(record(LanguagePairResolver)),
  app: record(AppConfigResolver),
  ad: record(AdConfigResolver),
  sync: record(SyncConfigResolver),
}) {}

export class StatisticsResolver extends resolverOf({
  totalWord: number,
  wordMaster: number,
  totalLesson: number,
  lessonMaster: number,
}) {}

export class PixabayImageResolver extends resolverOf({
  id: number,
  previewURL: text,
  previewWidth: number,
  previewHeight: number,
  webformatURL: text,
  webformatWidth: number,
  webformatHeight: number,
  largeImageURL: text,
}) {}

export class UploadAvatarResolver extends resolverOf({ photoURL: text }) {}

export class UploadImageResolver extends resolverOf({
  ext: anyText,
  hash: text,
  height: number.optional(),
  key: text,
  mime: text,
  name: text,
  path: text,
  size: number,
  url: text,
  width: number.optional(),
}) {}

export class VideoSearchResolver extends resolverOf({
  type: text,
  videoId: text,
  url: text,
  title: anyText,
  description: anyText,
  image: text,
  seconds: number,
  timestamp: text,
  views: number,
  ago: anyText,
  author: record({ name: anyText, url: anyText }),
}) {}
