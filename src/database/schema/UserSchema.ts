/*
 * Gives queries the row shape of each table in the signed-in user's database, keyed by table name.
 * Most shapes come from the table definitions through `RowOf`; overviews, search tables, dirty
 * fields and the like are written out by hand, so the compiler doesn't notice when their SQL
 * changes. Everything here is a type and leaves nothing at run time.
 */
import type { TableName } from "../facade/TableName";
import type { LevelCounts } from "../models/levelCounts";
import type { RowOf } from "../rows/EntityTable";
import type { FieldState } from "../rows/FieldState";
import type * as tables from "../rows/tables";

interface DirtyField {
  fieldName: string;
  createdAt: number;
  updatedAt: number;
  fieldState: FieldState;
}
/**
 * `Owner` is the name of the id column: "setId" gives the four fields above plus `setId: string`.
 */
type DirtyFieldOf<Owner extends string> = DirtyField & Record<Owner, string>;
type IncompatibleOf<Owner extends string> = Record<Owner | "lastTriedCommonVersion", string> & {
  lastTriedAt: number;
};

/** What lists, counts and reviews select terms by. Terms without a category row stand in the default word book. */
interface VocabularyOverview
  extends Pick<
    RowOf<typeof tables.vocabularyTable>,
    | "setId"
    | "vocabularyStatus"
    | "vocabularyLocalId"
    | "level"
    | "lastLearnedAt"
    | "challengePoint"
    | "createdAt"
    | "updatedAt"
  > {
  categoryName: string;
  /**
   * 1 or 0. Texts that begin with "category_" or "clipbook_" get 0, and the sums of the word books
   * leave them out.
   */
  isWord: number;
  /**
   * 0 also when the term has no writing row; `lastWrittenAt` is null then.
   */
  writingLevel: number;
  lastWrittenAt: number | null;
  writingDisabled: number;
  speakingLevel: number;
  lastSpokenAt: number | null;
  speakingDisabled: number;
  /**
   * The first line of the term's text, cut to 40 characters.
   */
  sortName: string;
  searchText: string;
}

interface WordBookOverview
  extends Pick<
      VocabularyOverview,
      "setId" | "vocabularyStatus" | "categoryName" | "challengePoint" | "createdAt"
    >,
    LevelCounts {
  /**
   * Starts at 1 and rises with each word added or removed, which tells a stored count that it is
   * out of date.
   */
  revision: number;
  totalCount: number;
}

/** The tables of the signed-in user's database, as queries see them. */
export interface UserSchema {
  [TableName.USER]: RowOf<typeof tables.userTable>;
  [TableName.USER_EXTRA_DATA]: RowOf<typeof tables.userExtraDataTable>;
  [TableName.SET]: RowOf<typeof tables.setTable>;
  [TableName.SET_EXTRA_DATA]: RowOf<typeof tables.setExtraDataTable>;
  [TableName.VOCABULARY]: RowOf<typeof tables.vocabularyTable>;
  [TableName.DEFINITION]: RowOf<typeof tables.definitionTable>;
  [TableName.VOCABULARY_CATEGORY]: RowOf<typeof tables.vocabularyCategoryTable>;
  [TableName.VOCABULARY_WRITING]: RowOf<typeof tables.vocabularyWritingTable>;
  [TableName.VOCABULARY_SPEAKING]: RowOf<typeof tables.vocabularySpeakingTable>;
  [TableName.VOCABULARY_LOCAL_DATA]: RowOf<typeof tables.vocabularyLocalDataTable>;
  [TableName.LESSON_RESULT]: RowOf<typeof tables.lessonResultTable>;
  [TableName.VOCABULARY_OVERVIEW]: VocabularyOverview;
  [TableName.WORD_BOOK_OVERVIEW]: WordBookOverview;
  [TableName.REVIEW_COUNT]: { setId: string; skill: string; timing: string; counts: string };
  /**
   * The search tables take their content from the term and definition tables, so `docid` is the
   * local id of the row there.
   */
  [TableName.VOCABULARY_FTS4]: { docid: number; vocabularyText: string };
  [TableName.DEFINITION_FTS4]: { docid: number; meaning: string };
  [TableName.DIRTY_USER_FIELD]: DirtyFieldOf<"userId">;
  [TableName.DIRTY_SET_FIELD]: DirtyFieldOf<"setId">;
  [TableName.DIRTY_VOCABULARY_FIELD]: DirtyFieldOf<"vocabularyId">;
  [TableName.DIRTY_DEFINITION_FIELD]: DirtyFieldOf<"definitionId">;
  [TableName.DIRTY_VOCABULARY_WRITING_FIELD]: DirtyFieldOf<"vocabularyId">;
  [TableName.DIRTY_VOCABULARY_SPEAKING_FIELD]: DirtyFieldOf<"vocabularyId">;
  [TableName.INCOMPATIBLE_SET]: IncompatibleOf<"setId">;
  [TableName.INCOMPATIBLE_VOCABULARY]: IncompatibleOf<"vocabularyId">;
  [TableName.LAST_SECOND]: { listName: string; marks: string };
  [TableName.SET_VIDEO]: { setId: string; vocabularyId: string };
  [TableName.COURSE_PROGRESS]: {
    courseId: string;
    dataValue: string;
    createdAt: number;
    updatedAt: number;
  };
}
