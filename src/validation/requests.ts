/*
 * Builds the check for each request to the server from two sides, `query` and `body`. `queryOf`
 * and `bodyOf` turn a table of rules for one side into a class at load time, and `passwordBodyOf`
 * does so per instance, since the least password length is known only then. Records that travel in
 * a body reuse the resolvers of the entities and service records, so a change there also changes
 * what may be sent.
 */
import { ApiScope } from "@/core/enums/ApiScope";
import { AbstractResolver, resolverOf } from "@/core/validator/AbstractResolver";
import { partial } from "@/core/validator/partial";
import {
  anyText,
  boolean,
  date,
  email,
  list,
  number,
  oneOf,
  orderedList,
  pattern,
  type Rules,
  record,
  stripped,
  text,
  textOfAtLeast,
} from "@/core/validator/rules";
import { LessonResultResolver, SetResolver, UserResolver, VocabularyResolver } from "./entities";
import { PixabayImageResolver } from "./serviceRecords";

// A request is checked as `query` and `body`; the side that it does not use is null.
const queryOf = <const R extends Rules>(rules: R) => resolverOf({ query: record(rules), body: stripped });
/**
 * Kept apart from `bodyOf` because `passwordBodyOf` needs the bare table: once for its
 * constructor, and once for its type through `ReturnType`.
 */
const bodyRules = <const R extends Rules>(rules: R) => ({ query: stripped, body: record(rules) });
const bodyOf = <const R extends Rules>(rules: R) => resolverOf(bodyRules(rules));

/** For requests that set a password: built with the least length that it may have. */
const passwordBodyOf = <const R extends Rules>(getRules: (newPassword: typeof text) => R) =>
  class extends AbstractResolver<ReturnType<typeof bodyRules<R>>> {
    /**
     * The rules are made anew for each instance, with the length put into the rule that `getRules`
     * receives. With a `minLength` of 8, a new password of 7 characters is refused. Classes built
     * this way cannot be created without that number, unlike the other requests.
     */
    constructor(minLength: number) {
      super(bodyRules(getRules(textOfAtLeast(minLength))));
    }
  };

// Account
export class SignInRequestResolver extends bodyOf({ email, password: text }) {}
/**
 * The least length holds here but not for signing in, so a learner whose password is shorter than
 * the present minimum can still send it there.
 */
export class SignUpRequestResolver extends passwordBodyOf((password) => ({ email, password })) {}
export class RequestPasswordResetRequestResolver extends bodyOf({ email: text }) {}
export class ResetPasswordRequestResolver extends bodyOf({ resetPasswordToken: text, newPassword: text }) {}
export class ChangeEmailRequestResolver extends bodyOf({ password: text, newEmail: email }) {}
/**
 * Only the new password gets the least length. The current one is plain text, so that a shorter
 * old password can still be replaced.
 */
export class ChangePasswordRequestResolver extends passwordBodyOf((newPassword) => ({
  currentPassword: text,
  newPassword,
})) {}
export class ChangeEmailAndPasswordRequestResolver extends passwordBodyOf((newPassword) => ({
  newEmail: text,
  newPassword,
  currentPassword: text,
})) {}
export class CheckAccessTokenRequestResolver extends bodyOf({ accessToken: text }) {}
export class ContactAdminRequestResolver extends bodyOf({
  adminEmail: email,
  replyToEmail: email,
  subject: text,
  message: text,
}) {}
export class GetApiKeyRequestResolver extends bodyOf({
  password: text,
  apiScope: oneOf(ApiScope),
  createIfNotExists: boolean.optional(),
}) {}
/**
 * A key without an end must say so with null; leaving `expiredAt` out is refused.
 */
export class SendApiKeyRequestResolver extends bodyOf({ apiKey: text, expiredAt: date.nullable() }) {}
export class DeleteApiKeyRequestResolver extends bodyOf({ apiKey: text }) {}

// Synchronisation. Uploads hold any part of a record: only what changed is sent.
const since = { startAt: date.optional(), softLimit: number };
export class DownloadSetsRequestResolver extends queryOf(since) {}
export class DownloadSpecificSetsRequestResolver extends bodyOf({ setIds: list(text) }) {}
export class DownloadVocabularyRequestResolver extends queryOf({ ...since, setId: text.optional() }) {}
export class DownloadSpecificVocabularyRequestResolver extends bodyOf({ vocabularyIds: list(text) }) {}
/**
 * Both the list and the fields of each set may be missing: a set with nothing but `setId` and
 * `setName` passes.
 */
export class UploadSetsRequestResolver extends bodyOf({
  setList: list(partial(record(SetResolver))).optional(),
}) {}
export class UploadUserRequestResolver extends bodyOf({ user: partial(record(UserResolver)).optional() }) {}
/**
 * The two ids of a pair are told apart by position alone. Both are plain texts, so the check
 * cannot notice a swapped pair. Unlike `setList`, both lists must be sent.
 */
export class UploadVocabularyRequestResolver extends bodyOf({
  vocabularyList: list(partial(record(VocabularyResolver))),
  vocabularySetIdPairs: list(orderedList(text, text)),
}) {}
/**
 * Results go up whole, without `partial`: a missing count fails the check.
 */
export class UploadLessonResultsRequestResolver extends bodyOf({
  lessonResults: list(record(LessonResultResolver)),
}) {}

// Public library
const search = { languageCodePair: text, searchTerm: text, offset: number, limit: number };
export class GetPublicSetCountRequestResolver extends queryOf({ languageCodePair: text }) {}
/**
 * `searchTerm` has to follow the spread, since the later key wins. Placed before it, the stricter
 * `text` from `search` would come back and an empty search would be refused. The searches for
 * vocabulary keep that stricter rule.
 */
export class SearchPublicSetsRequestResolver extends queryOf({
  ...search,
  searchTerm: anyText,
  curatedOnly: boolean.optional(),
}) {}
export class SearchPublicVocabularyRequestResolver extends queryOf(search) {}
export class SearchNativeSetsRequestResolver extends queryOf({ ...search, searchTerm: anyText }) {}
export class SearchNativeVocabularyRequestResolver extends queryOf(search) {}

// Images
export class SearchPixabayImagesRequestResolver extends queryOf({
  q: text,
  image_type: text,
  page: number,
  safesearch: boolean,
}) {}
export class UploadPixabayImagesRequestResolver extends bodyOf({
  images: list(record(PixabayImageResolver)),
}) {}

// Translation, speech and dictionary
export class TranslateRequestResolver extends queryOf({
  sourceText: text,
  sourceLanguageCode: text,
  translatedToLanguageCode: text,
  translator: text,
}) {}
/**
 * Two word characters on each side of one hyphen: `en-vi` passes, `eng-vi` and `en_vi` do not.
 */
export class TranslateBidirectionRequestResolver extends queryOf({
  sourceText: text,
  languageCodePair: pattern(/^\w{2}-\w{2}$/),
}) {}
/**
 * The shorthand `text` is both the name of the field and its rule, so renaming the import would
 * rename the parameter.
 */
export class SynthesizeSpeechRequestResolver extends queryOf({ text, languageCode: text }) {}
export class GetDictionaryEntryRequestResolver extends queryOf({
  searchTerm: text,
  searchTermLanguageCode: text,
  translatedToLanguageCode: text,
}) {}

// Statistics
export class GetStatisticsRequestResolver extends queryOf({ currentLocalTime: date }) {}
/**
 * Each date is checked by itself; their order is left to the caller.
 */
export class GetHeatMapDataRequestResolver extends queryOf({ startDate: date, endDate: date }) {}
