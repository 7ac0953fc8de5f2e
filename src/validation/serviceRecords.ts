/*
 * Checks what the servers and outside services answer beyond the word book: remote configuration,
 * ads, statistics, pictures and videos. `RemoteConfigResolver` gathers the configuration parts and
 * takes its language records from the entities. The sync numbers fall back to `defaultSyncConfig`
 * one by one, while the records for pictures and videos have no such fallback.
 */
import { resolverOf } from "@/core/validator/AbstractResolver";
import { dispensable } from "@/core/validator/answerRules";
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
/**
 * A number of terms must be whole and above zero: 1 fits, 0 and 2.5 do not.
 */
export class AdConfigResolver extends resolverOf({
  isEnabled: dispensable(boolean),
  termsBetweenAds: dispensable(integer.refine((terms) => terms > 0)),
}) {}
/** No ad is an answer too. */
export class AdReplyResolver extends resolverOf({
  ad: record({ title: text, text: anyText, image: pattern(/^https?:\/\//) }).nullish(),
}) {}
/**
 * The longest pause that is accepted, 3,600,000 milliseconds, which stays far below the limit of
 * JavaScript timers.
 */
const HOUR = 60 * 60_000;
/**
 * Serves as fallback and as bound: `minDelay` is also the least value that `pause` accepts for all
 * three delays, so raising it tightens each of them. Fallback values are used as they stand,
 * without another check, so keep them within the same limits.
 */
export const defaultSyncConfig = {
  uploadLimit: 100,
  downloadLimit: 500,
  minDelay: 500,
  maxDelay: 60_000,
  incrementDelayOnError: 5000,
};
/**
 * An `uploadLimit` of 0 fails this and becomes 100, while a valid `downloadLimit` beside it is
 * kept.
 */
const atLeastOne = integer.refine((records) => records > 0);
/** In milliseconds. Timers end at once when they get more than some weeks. */
const pause = number.refine((time) => time >= defaultSyncConfig.minDelay && time <= HOUR);
// One wrong number must neither stop the synchronisation nor let it run without a rest.
export class SyncConfigResolver extends resolverOf({
  uploadLimit: atLeastOne.catch(defaultSyncConfig.uploadLimit),
  downloadLimit: atLeastOne.catch(defaultSyncConfig.downloadLimit),
  minDelay: pause.catch(defaultSyncConfig.minDelay),
  maxDelay: pause.catch(defaultSyncConfig.maxDelay),
  incrementDelayOnError: pause.catch(defaultSyncConfig.incrementDelayOnError),
}) {}
/**
 * The fallbacks work inside `sync` only: the key itself must still hold an object.
 */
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

/**
 * Upload requests for pictures use this record too, so a new required field here is demanded from
 * them as well.
 */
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

/**
 * The size in pixels may be missing, as not every upload has one; `ext` must be there but may be
 * empty.
 */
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
