/*
 * Describes the stored tables by giving each column the converter that checks and translates its
 * values. Each description joins a table name, the column of its local id and a map of columns;
 * some add a further map with the owner's id and, for settings and categories, the sync state.
 * Groups of columns that several tables share are declared once and spread into them, so a change
 * to a shared group reaches each table that uses it. The converters also supply the defaults that
 * mending puts in place of damaged values.
 */
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { LessonType } from "@/core/enums/LessonType";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { UserStatus } from "@/core/enums/UserStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { WordClass } from "@/core/enums/WordClass";
import { TableName } from "../facade/TableName";
import {
  countColumn,
  flagColumn,
  jsonColumn,
  nullableColumn,
  oneOfColumn,
  textColumn,
  timeColumn,
} from "./columns";
import { EntityTable } from "./EntityTable";
import { FieldState } from "./FieldState";

/**
 * Null is a proper value here and also the default, so a damaged note is mended to null and not to
 * an empty text.
 */
const note = nullableColumn(textColumn);
/**
 * The first two must hold a time: null does not fit them, and their default is the current second.
 * The sync times may be null, and that is their default.
 */
const syncTimes = {
  createdAt: timeColumn,
  updatedAt: timeColumn,
  firstSyncedAt: nullableColumn(timeColumn),
  lastSyncedAt: nullableColumn(timeColumn),
};
/**
 * A damaged state falls back to waiting for upload, because a row taken for synced could be
 * overwritten by the next download.
 */
const fieldState = oneOfColumn(FieldState, FieldState.TO_BE_SYNCED);

export const userTable = new EntityTable(TableName.USER, "userLocalId", {
  userId: textColumn,
  email: textColumn,
  userStatus: oneOfColumn(UserStatus, UserStatus.ACTIVE),
  campaign: note,
  confirmed: nullableColumn(flagColumn),
  displayName: note,
  lang: note,
  phoneNumber: note,
  provider: note,
  photoURL: note,
  username: note,
  timeLearning: nullableColumn(timeColumn),
  ...syncTimes,
});

/**
 * The value may be any JSON, so a plain text is stored with its quotes: second is kept as
 * "second". The default is the JSON text null.
 */
const setting = { dataName: textColumn, dataValue: jsonColumn<unknown>(null), ...syncTimes };
export const userExtraDataTable = new EntityTable(TableName.USER_EXTRA_DATA, "extraDataLocalId", setting, {
  userId: textColumn,
  fieldState,
});
export const setExtraDataTable = new EntityTable(TableName.SET_EXTRA_DATA, "extraDataLocalId", setting, {
  setId: textColumn,
  fieldState,
});

/**
 * A damaged setType is mended to null, as nullableColumn brings its own default, whereas a damaged
 * setStatus becomes ACTIVE.
 */
export const setTable = new EntityTable(TableName.SET, "setLocalId", {
  setId: textColumn,
  setName: textColumn,
  learningLanguageCode: textColumn,
  translatedToLanguageCode: textColumn,
  setType: nullableColumn(oneOfColumn(SetType, SetType.OTHER)),
  setStatus: oneOfColumn(SetStatus, SetStatus.ACTIVE),
  updatedStatusAt: timeColumn,
  ...syncTimes,
});

export const vocabularyTable = new EntityTable(
  TableName.VOCABULARY,
  "vocabularyLocalId",
  {
    vocabularyId: textColumn,
    vocabularyStatus: oneOfColumn(VocabularyStatus, VocabularyStatus.ACTIVE),
    vocabularyText: textColumn,
    level: countColumn,
    lastLearnedAt: nullableColumn(timeColumn),
    updatedStatusAt: timeColumn,
    ...syncTimes,
    challengePoint: countColumn,
    reviewedCount: countColumn,
  },
  { setId: textColumn },
);

/**
 * The word classes must parse to an array: the text {} is valid JSON but counts as damaged, and []
 * takes its place. The entries inside the array are not checked.
 */
export const definitionTable = new EntityTable(
  TableName.DEFINITION,
  "definitionLocalId",
  {
    definitionId: textColumn,
    definitionStatus: oneOfColumn(DefinitionStatus, DefinitionStatus.ACTIVE),
    meaning: textColumn,
    wordClasses: jsonColumn<WordClass[]>([], Array.isArray),
    source: textColumn,
    updatedStatusAt: timeColumn,
    ...syncTimes,
  },
  { vocabularyId: textColumn },
);

export const vocabularyCategoryTable = new EntityTable(
  TableName.VOCABULARY_CATEGORY,
  "vocabularyCategoryLocalId",
  { categoryName: textColumn, categoryImage: note, ...syncTimes },
  { vocabularyId: textColumn, fieldState },
);

/**
 * Shared by writing and speaking, which differ only in the column for the last practice.
 */
const skill = { level: countColumn, disabled: flagColumn, ...syncTimes, reviewedCount: countColumn };
export const vocabularyWritingTable = new EntityTable(
  TableName.VOCABULARY_WRITING,
  "vocabularyWritingLocalId",
  { ...skill, lastWrittenAt: nullableColumn(timeColumn) },
  { vocabularyId: textColumn },
);
export const vocabularySpeakingTable = new EntityTable(
  TableName.VOCABULARY_SPEAKING,
  "vocabularySpeakingLocalId",
  { ...skill, lastSpokenAt: nullableColumn(timeColumn) },
  { vocabularyId: textColumn },
);

export const vocabularyLocalDataTable = new EntityTable(
  TableName.VOCABULARY_LOCAL_DATA,
  "vocabularyLocalDataId",
  { vocabularyId: textColumn, vocabularyTerm: note },
);

export const lessonResultTable = new EntityTable(TableName.LESSON_RESULT, "lessonResultLocalId", {
  lessonResultId: textColumn,
  setId: textColumn,
  lessonType: nullableColumn(oneOfColumn(LessonType, LessonType.SPACED_REPETITION)),
  poorCount: countColumn,
  fairCount: countColumn,
  goodCount: countColumn,
  greatCount: countColumn,
  superbCount: countColumn,
  totalCount: countColumn,
  createdAt: timeColumn,
});
