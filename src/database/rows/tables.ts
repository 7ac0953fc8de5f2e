import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { LessonType } from "@/core/enums/LessonType";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { UserStatus } from "@/core/enums/UserStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { WordClass } from "@/core/enums/WordClass";
import { TableName } from "../facade/TableName";
import { count, flag, json, nullable, oneOf, text, time } from "./columns";
import { EntityTable } from "./EntityTable";
import { FieldState } from "./FieldState";

const note = nullable(text);
const syncTimes = {
  createdAt: time,
  updatedAt: time,
  firstSyncedAt: nullable(time),
  lastSyncedAt: nullable(time),
};
const fieldState = oneOf(FieldState, FieldState.TO_BE_SYNCED);

export const userTable = new EntityTable(TableName.USER, "userLocalId", {
  userId: text,
  email: text,
  userStatus: oneOf(UserStatus, UserStatus.ACTIVE),
  campaign: note,
  confirmed: nullable(flag),
  displayName: note,
  lang: note,
  phoneNumber: note,
  provider: note,
  photoURL: note,
  username: note,
  timeLearning: nullable(time),
  ...syncTimes,
});

const setting = { dataName: text, dataValue: json<unknown>(null), ...syncTimes };
export const userExtraDataTable = new EntityTable(TableName.USER_EXTRA_DATA, "extraDataLocalId", setting, {
  userId: text,
  fieldState,
});
export const setExtraDataTable = new EntityTable(TableName.SET_EXTRA_DATA, "extraDataLocalId", setting, {
  setId: text,
  fieldState,
});

export const setTable = new EntityTable(TableName.SET, "setLocalId", {
  setId: text,
  setName: text,
  learningLanguageCode: text,
  translatedToLanguageCode: text,
  setType: nullable(oneOf(SetType, SetType.OTHER)),
  setStatus: oneOf(SetStatus, SetStatus.ACTIVE),
  updatedStatusAt: time,
  ...syncTimes,
});

export const vocabularyTable = new EntityTable(
  TableName.VOCABULARY,
  "vocabularyLocalId",
  {
    vocabularyId: text,
    vocabularyStatus: oneOf(VocabularyStatus, VocabularyStatus.ACTIVE),
    vocabularyText: text,
    level: count,
    lastLearnedAt: nullable(time),
    updatedStatusAt: time,
    ...syncTimes,
    challengePoint: count,
    reviewedCount: count,
  },
  { setId: text },
);

export const definitionTable = new EntityTable(
  TableName.DEFINITION,
  "definitionLocalId",
  {
    definitionId: text,
    definitionStatus: oneOf(DefinitionStatus, DefinitionStatus.ACTIVE),
    meaning: text,
    wordClasses: json<WordClass[]>([], Array.isArray),
    source: text,
    updatedStatusAt: time,
    ...syncTimes,
  },
  { vocabularyId: text },
);

export const vocabularyCategoryTable = new EntityTable(
  TableName.VOCABULARY_CATEGORY,
  "vocabularyCategoryLocalId",
  { categoryName: text, categoryImage: note, ...syncTimes },
  { vocabularyId: text, fieldState },
);

const skill = { level: count, disabled: flag, ...syncTimes, reviewedCount: count };
export const vocabularyWritingTable = new EntityTable(
  TableName.VOCABULARY_WRITING,
  "vocabularyWritingLocalId",
  { ...skill, lastWrittenAt: nullable(time) },
  { vocabularyId: text },
);
export const vocabularySpeakingTable = new EntityTable(
  TableName.VOCABULARY_SPEAKING,
  "vocabularySpeakingLocalId",
  { ...skill, lastSpokenAt: nullable(time) },
  { vocabularyId: text },
);

export const vocabularyLocalDataTable = new EntityTable(
  TableName.VOCABULARY_LOCAL_DATA,
  "vocabularyLocalDataId",
  { vocabularyId: text, vocabularyTerm: note },
);

export const lessonResultTable = new EntityTable(TableName.LESSON_RESULT, "lessonResultLocalId", {
  lessonResultId: text,
  setId: text,
  lessonType: nullable(oneOf(LessonType, LessonType.SPACED_REPETITION)),
  poorCount: count,
  fairCount: count,
  goodCount: count,
  greatCount: count,
  superbCount: count,
  totalCount: count,
  createdAt: time,
});
