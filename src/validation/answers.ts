/*
 * Describes the shape of each server answer as a resolver class, built from field rules and the
 * record resolvers for entities and service data. Answers that share fields spread the same rule
 * objects, so a change to one of those objects reaches each class that uses it. Most classes add
 * nothing to the generated base; they give a shape a name of its own.
 */
import { resolverOf } from "@/core/validator/AbstractResolver";
import {
  anyList,
  boolean,
  date,
  list,
  number,
  oneOf,
  orderedList,
  record,
  text,
} from "@/core/validator/rules";
import {
  DictionaryEntryResolver,
  NativeSetResolver,
  NativeVocabularyResolver,
  PublicSetResolver,
  PublicVocabularyResolver,
  SetResolver,
  TranslationResolver,
  TranslationWithLanguagesResolver,
  UserResolver,
  VocabularyResolver,
} from "./entities";
import {
  PixabayImageResolver,
  RemoteConfigResolver,
  StatisticsResolver,
  VideoSearchResolver,
} from "./serviceRecords";

/**
 * For answers whose only valid value is true. Where false is a proper answer, as in
 * CheckAccessTokenResponseResolver, the field uses boolean instead.
 */
const yes = oneOf([true]);

// Account
export class SignInResponseResolver extends resolverOf({ user: record(UserResolver), jwt: text }) {}
export class SignUpResponseResolver extends resolverOf({
  currentUser: record(UserResolver),
  accessToken: text,
}) {}
export class RequestPasswordResetResponseResolver extends resolverOf({ ok: yes }) {}
export class ResetPasswordResponseResolver extends resolverOf({ success: yes }) {}
/**
 * The token is optional here, whereas signing up requires one, so callers have to cope with its
 * absence.
 */
export class ChangeEmailResponseResolver extends resolverOf({ success: yes, accessToken: text.optional() }) {}
/**
 * This and the next class inherit the email answer's fields, so altering those alters all three.
 */
export class ChangePasswordResponseResolver extends ChangeEmailResponseResolver {}
export class ChangeEmailAndPasswordResponseResolver extends ChangeEmailResponseResolver {}
export class CheckAccessTokenResponseResolver extends resolverOf({ valid: boolean }) {}
export class ContactAdminResponseResolver extends resolverOf({ success: yes }) {}
/**
 * Both fields may be null, which lets an answer state that there is no key or no expiry date.
 */
export class GetApiKeyResponseResolver extends resolverOf({
  apiKey: text.nullable(),
  expiredAt: date.nullable(),
}) {}
export class SendApiKeyResponseResolver extends resolverOf({ success: yes }) {}
export class DeleteApiKeyResponseResolver extends resolverOf({ success: boolean }) {}
export class GetFirebaseTokenResponseResolver extends resolverOf({ firebaseToken: text }) {}

// Synchronisation and configuration
const sets = { setList: list(record(SetResolver)) };
/**
 * Each pair is a list read by position, with two texts that may each be missing, so the order of
 * the two must not be swapped.
 */
const terms = {
  vocabularyList: list(record(VocabularyResolver)),
  vocabularySetIdPairs: list(orderedList(text.optional(), text.optional())),
};
/** What held changes that the server had stored before: records by their ids, or parts of the user. */
const repeats = { repeated: list(text).optional() };
/**
 * An upload is answered with a list of texts rather than one flag, so part of a batch can be
 * acknowledged.
 */
const accepted = { acknowledged: list(text) };
/**
 * noMore belongs to downloads that come in portions; the specific variants below use the same
 * lists without it.
 */
export class DownloadSetsResponseResolver extends resolverOf({ ...sets, noMore: boolean }) {}
export class DownloadSpecificSetsResponseResolver extends resolverOf(sets) {}
/**
 * currentUser may be missing, while user is required.
 */
export class DownloadUserResponseResolver extends resolverOf({
  user: record(UserResolver),
  currentUser: record(UserResolver).optional(),
}) {}
export class DownloadVocabularyResponseResolver extends resolverOf({ ...terms, noMore: boolean }) {}
export class DownloadSpecificVocabularyResponseResolver extends resolverOf(terms) {}
export class UploadSetsResponseResolver extends resolverOf({ ...accepted, ...repeats }) {}
/**
 * The user is a single record, so one flag takes the place of the acknowledged list; false is a
 * valid value here.
 */
export class UploadUserResponseResolver extends resolverOf({ success: boolean, ...repeats }) {}
export class UploadVocabularyResponseResolver extends resolverOf({ ...accepted, ...repeats }) {}
/**
 * Unlike the uploads of sets and vocabulary, this answer has no repeated field.
 */
export class UploadLessonResultsResponseResolver extends resolverOf(accepted) {}
export class GetRemoteConfigResponseResolver extends resolverOf({
  remoteConfig: record(RemoteConfigResolver),
}) {}

// Public library
const nextOffset = number.nullable();
export class GetPublicSetCountResponseResolver extends resolverOf({ count: number }) {}
/**
 * nextOffset may be null, so a caller must check it before using it as a number for the next
 * request.
 */
export class SearchPublicSetsResponseResolver extends resolverOf({
  setList: list(record(PublicSetResolver)),
  nextOffset,
}) {}
export class SearchPublicVocabularyResponseResolver extends resolverOf({
  vocabularyList: list(record(PublicVocabularyResolver)),
  nextOffset,
}) {}
/**
 * The native searches carry no nextOffset, so their answer offers nothing to continue from.
 */
export class SearchNativeSetsResponseResolver extends resolverOf({
  setList: list(record(NativeSetResolver)),
}) {}
export class SearchNativeVocabularyResponseResolver extends resolverOf({
  vocabularyList: list(record(NativeVocabularyResolver)),
}) {}

// Images, translation, dictionary and video search
export class SearchPixabayImagesResponseResolver extends resolverOf({
  hits: list(record(PixabayImageResolver)),
}) {}
export class UploadPixabayImagesResponseResolver extends resolverOf({ urls: list(text) }) {}
export class TranslateResponseResolver extends resolverOf({
  translations: list(record(TranslationResolver)),
}) {}
export class TranslateBidirectionResponseResolver extends resolverOf({
  translations: list(record(TranslationWithLanguagesResolver)),
}) {}
/**
 * Only the main entry is required; the traditional and masculine ones have the same shape and may
 * be absent.
 */
export class GetDictionaryEntryResponseResolver extends resolverOf({
  dictionaryEntry: record(DictionaryEntryResolver),
  traditionalEntry: record(DictionaryEntryResolver).optional(),
  masculineEntry: record(DictionaryEntryResolver).optional(),
}) {}
export class VideoSearchResponseResolver extends resolverOf({
  videosSearch: list(record(VideoSearchResolver)),
}) {}

// Statistics
export class GetStatisticsResponseResolver extends resolverOf({ statistics: record(StatisticsResolver) }) {}
/**
 * anyList names no rule for the elements, so code that reads the heat map cannot rely on their
 * shape from here.
 */
export class GetHeatMapDataResponseResolver extends resolverOf({ data: anyList }) {}
