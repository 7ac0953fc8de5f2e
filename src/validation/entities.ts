/*
 * Declares the records of the word book and of the library, dictionary and translation services as
 * tables of rules, each handed to `resolverOf` while the module loads. Larger records nest smaller
 * ones through `record(...)`, so a class has to stand above the ones that name it, or loading
 * fails. The rows of `extraData` for sets and users come from the two settings modules. The
 * modules for requests and service records import from here, so an import in the other direction
 * would close a cycle and could reach classes before they exist.
 */
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { LessonType } from "@/core/enums/LessonType";
import { SetStatus } from "@/core/enums/SetStatus";
import { UserStatus } from "@/core/enums/UserStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { WordClass } from "@/core/enums/WordClass";
import { resolverOf } from "@/core/validator/AbstractResolver";
import {
  anyList,
  anyText,
  anything,
  boolean,
  date,
  list,
  number,
  oneOf,
  record,
  text,
} from "@/core/validator/rules";
import { SetExtraDataItemResolver } from "./setSettings";
import { syncTimes } from "./settingRow";
import { UserExtraDataItemResolver } from "./userSettings";

// The records of the word book, and those that travel with them.

const note = anyText.nullable().optional();
/**
 * Takes a date, null or a missing key. This is looser than `firstSyncedAt` in `syncTimes`, which
 * may be null but has to be present.
 */
const someDate = date.nullable().optional();
/**
 * Used as a shorthand property below, so the name of this constant is also the name of the field:
 * renaming it would change the records.
 */
const wordClasses = list(oneOf(WordClass));
/**
 * Null says that there is no picture, but the key itself may not be left out.
 */
const image = anyText.nullable();

/**
 * `extraData` holds rows whose name decides the rule for their value. All keys but `setType` are
 * required here; uploads loosen that by wrapping the record in `partial`.
 */
export class SetResolver extends resolverOf({
  setId: text,
  setName: text,
  learningLanguageCode: text,
  translatedToLanguageCode: text,
  setStatus: oneOf(SetStatus),
  updatedStatusAt: date,
  setType: text.nullable().optional(),
  ...syncTimes,
  extraData: list(record(SetExtraDataItemResolver)),
}) {}

/**
 * Unlike the rows of a set, those in `extraData` are not tied to a table of settings here, so
 * their names and values are not matched against each other.
 */
export class DefinitionResolver extends resolverOf({
  definitionId: text,
  meaning: text,
  wordClasses,
  definitionStatus: oneOf(DefinitionStatus),
  source: text,
  updatedStatusAt: date,
  ...syncTimes,
  extraData: anyList,
}) {}

/**
 * The category as a part of a term, with sync times of its own; `CategoryMiniResolver` has the
 * same two fields without them.
 */
export class VocabularyCategoryResolver extends resolverOf({
  categoryName: text,
  categoryImage: image,
  ...syncTimes,
}) {}

/**
 * A plain table rather than a class, so that both skills can spread it and add the date of their
 * own last practice. A change here reaches both. A missing `reviewedCount` stays undefined and
 * does not become 0.
 */
const skill = { level: number, disabled: boolean, ...syncTimes, reviewedCount: number.optional() };
export class VocabularyWritingResolver extends resolverOf({ ...skill, lastWrittenAt: date.nullable() }) {}
export class VocabularySpeakingResolver extends resolverOf({ ...skill, lastSpokenAt: date.nullable() }) {}

/**
 * `category`, `writing` and `speaking` may be missing but not null: a term without writing
 * progress leaves the key out, while `writing: null` is refused. `lastLearnedAt` works the other
 * way round: the key must be there, with null when there is no date.
 */
export class VocabularyResolver extends resolverOf({
  vocabularyId: text,
  vocabularyText: text,
  vocabularyStatus: oneOf(VocabularyStatus),
  definitions: list(record(DefinitionResolver)),
  level: number,
  lastLearnedAt: date.nullable(),
  updatedStatusAt: date,
  ...syncTimes,
  extraData: anyList,
  category: record(VocabularyCategoryResolver).optional(),
  writing: record(VocabularyWritingResolver).optional(),
  speaking: record(VocabularySpeakingResolver).optional(),
  challengePoint: number.optional(),
  reviewedCount: number.optional(),
}) {}

export class CategoryMiniResolver extends resolverOf({ categoryName: text, categoryImage: image }) {}

/** How many terms of a category stand on which levels: `sr` spaced repetition, `wr` writing, `sk` speaking. */
export class CategoryResolver extends resolverOf({
  categoryName: text,
  categoryImage: image,
  totalCount: number,
  srLevel0Count: number,
  srLevel1To3Count: number,
  srLevel4To6Count: number,
  srLevel7To8Count: number,
  srLevel9To10Count: number,
  wrLevel0Count: number,
  wrLevel1To3Count: number,
  wrLevel4To6Count: number,
  wrLevel7To8Count: number,
  wrLevel9To10Count: number,
  skLevel0Count: number,
  skLevel1To3Count: number,
  skLevel4To6Count: number,
  skLevel7To8Count: number,
  skLevel9To10Count: number,
  createdAt: someDate,
  id: text.optional(),
  challengePoint: number.optional(),
}) {}

/**
 * Uploaded whole, without `partial`, so each key has to be present; `lessonType` alone may be
 * null. Each count is checked by itself, without comparing `totalCount` to the others.
 */
export class LessonResultResolver extends resolverOf({
  lessonResultId: text,
  setId: text,
  lessonType: oneOf(LessonType).nullable(),
  poorCount: number,
  fairCount: number,
  goodCount: number,
  greatCount: number,
  superbCount: number,
  totalCount: number,
  createdAt: date,
}) {}

/**
 * Every field may be null or missing, so even an empty object passes as a role.
 */
export class UserRoleResolver extends resolverOf({
  description: note,
  id: number.nullable().optional(),
  name: note,
  type: note,
}) {}

/**
 * What both providers share. `username` is left out because it is required for one and may be
 * missing for the other.
 */
const account = { displayName: note, email: note, photoURL: note, uid: note };
/**
 * A Google account needs a filled `username`. `receiveUser` therefore replaces an account that has
 * none by null before the check, which `nullable` accepts; otherwise that one name would make the
 * reply fail.
 */
export class UserProviderDataResolver extends resolverOf({
  google: record({ ...account, username: text })
    .nullable()
    .optional(),
  facebook: record({ ...account, username: note })
    .nullable()
    .optional(),
}) {}

/**
 * Only `userId` is required. `username` may be null or missing but not empty, which is why
 * `receiveUser` turns an empty one into null first. `userStatus` and `extraData` may be missing
 * but not null. The creation and update dates are accepted under both spellings. In
 * `timeLearning`, 90 minutes are the date whose `getTime()` is 5,400,000.
 */
export class UserResolver extends resolverOf({
  userId: text,
  campaign: note,
  confirmed: boolean.nullable().optional(),
  displayName: note,
  email: note,
  lang: note,
  phoneNumber: note,
  photoURL: note,
  provider: note,
  providerData: record(UserProviderDataResolver).nullable().optional(),
  exData: anything.optional(),
  settings: anything.optional(),
  username: text.nullable().optional(),
  role: record(UserRoleResolver).nullable().optional(),
  created_at: someDate,
  updated_at: someDate,
  createdAt: someDate,
  updatedAt: someDate,
  firstSyncedAt: someDate,
  lastSyncedAt: someDate,
  userStatus: oneOf(UserStatus).optional(),
  extraData: list(record(UserExtraDataItemResolver)).optional(),
  /** The learning time as the date that lies that long after the Unix epoch. */
  timeLearning: someDate,
}) {}

export class NativeDefinitionResolver extends resolverOf({ meaning: text, wordClasses }) {}
export class NativeVocabularyResolver extends resolverOf({
  nativeVocabularyId: text,
  vocabularyText: text,
  order: number,
  definitions: list(record(NativeDefinitionResolver)),
}) {}
/**
 * Author and link are two optional texts here, while a public set carries a list of author
 * records.
 */
export class NativeSetResolver extends resolverOf({
  nativeSetId: text,
  languageCodePair: text,
  title: text,
  subtitle: anyText.optional(),
  difficulty: text,
  tags: list(text),
  vocabularyList: list(record(NativeVocabularyResolver)),
  author: anyText.optional(),
  link: anyText.optional(),
}) {}

/**
 * Also the base of `DictionaryDefinitionResolver`, so a field that is added or tightened here
 * changes dictionary entries too.
 */
export class PublicDefinitionResolver extends resolverOf({ meaning: text, wordClasses, source: text }) {}
export class PublicVocabularyResolver extends resolverOf({
  publicVocabularyId: text,
  vocabularyText: text,
  definitions: list(record(PublicDefinitionResolver)),
  categories: list(text),
  sources: list(text).optional(),
}) {}
export class PublicSetResolver extends resolverOf({
  publicSetId: text,
  title: text,
  subtitle: anyText.optional(),
  difficulty: text,
  tags: list(text),
  vocabularyList: list(record(PublicVocabularyResolver)),
  authors: list(record({ name: text, link: anyText.optional() })),
  isCurated: boolean.optional(),
}) {}

export class DictionaryDefinitionResolver extends PublicDefinitionResolver {}

/**
 * Word forms that only some languages have: the key is left out where there is none, and null is
 * refused.
 */
const forms = list(text).optional();
export class DictionaryEntryResolver extends resolverOf({
  vocabularyTerm: text,
  definitions: list(record(DictionaryDefinitionResolver)),
  categories: list(text),
  tags: list(text),
  ipa: forms,
  gender: forms,
  plural: forms,
  feminine: forms,
  masculine: forms,
  pinyin: forms,
  zhuyin: forms,
  simplified: forms,
  traditional: forms,
  hiragana: forms,
  reading: forms,
  romaji: forms,
  romanization: forms,
  sources: forms,
}) {}

export class LanguageResolver extends resolverOf({ languageCode: text, fullName: text, countryCode: text }) {}
/**
 * The optional flags stay undefined when they are missing, so a reader must not expect `false`.
 */
export class LanguagePairResolver extends resolverOf({
  learningLanguageCode: text,
  translatedToLanguageCode: text,
  builtInDictionary: boolean,
  showPremadeFlashcards: boolean.optional(),
  disabled: boolean.optional(),
  priority: number.optional(),
}) {}

/**
 * Spread into the second class below, so both kinds of translation keep the same three texts.
 */
const translation = { sourceText: text, translatedText: text, translatedBy: text };
export class TranslationResolver extends resolverOf(translation) {}
export class TranslationWithLanguagesResolver extends resolverOf({
  ...translation,
  sourceLanguageCode: text,
  translatedLanguageCode: text,
}) {}
