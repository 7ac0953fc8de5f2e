/*
 * Holds the SQL that builds the signed-in user's database and brings an existing one up to date.
 * `MigrationRunner` goes through the lists in order and stores a list's position, counted from 1,
 * as `user_version`. An entry's place is therefore its version, and the empty lists must stay so
 * that the later ones keep their numbers. The small helpers write the statements that follow a
 * common pattern; their text is part of released versions too, so an edit to one would reach new
 * databases but not those already made. Later versions build on the tables and columns of earlier
 * ones.
 */
import { FieldState } from "../rows/FieldState";
import type { Migrations } from "./MigrationRunner";
import { createWordBookOverview } from "./wordBookOverview";

/**
 * Stands in the middle of a column list, so it ends without a comma and the template that uses it
 * adds one. A row must come with its first two times, while the sync times may be null. The tables
 * of sets, terms and definitions write these columns out themselves, because `updatedStatusAt`
 * stands between them there. A column added here would appear only in databases made afterwards:
 * those past these versions don't run them again, and IF NOT EXISTS leaves a table that is there
 * as it is. Such a column needs an ALTER TABLE in a new version.
 */
const syncTimes = `createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      firstSyncedAt DATETIME,
      lastSyncedAt DATETIME`;

/**
 * The key of owner and field allows one row per changed field: a set with a new name and a new
 * status has two rows, and a second change of the name has to update or replace the first. WITHOUT
 * ROWID keeps the rows in the order of that key, so the fields of one owner lie together. The
 * foreign key needs `owner` to be unique in `ownerTable`; for writing and speaking that is the
 * skill's table, which must therefore be created with its UNIQUE `vocabularyId`. `changeMark` is
 * added by a later version: here as well, it would make that ALTER TABLE fail on a duplicate
 * column.
 */
const createDirtyTable = (name: string, owner: string, ownerTable: string) =>
  `CREATE TABLE IF NOT EXISTS ${name} (
      ${owner} VARCHAR(60) NOT NULL,
      fieldName VARCHAR(60) NOT NULL,
      createdAt INTEGER NOT NULL,
      updatedAt INTEGER NOT NULL,
      fieldState VARCHAR(60) NOT NULL,
      PRIMARY KEY (${owner}, fieldName),
      FOREIGN KEY (${owner}) REFERENCES ${ownerTable} (${owner})
    ) WITHOUT ROWID`;

/**
 * One row per owner, so a new try has to replace the row of the last one. Unlike the dirty tables
 * it has no foreign key: an id can be listed even when this database holds no such set or term.
 * The order of the columns counts, since a later version fills the table of terms by position with
 * id, version and time. That statement uses INSERT OR REPLACE, as a term may be listed already and
 * a plain INSERT would then break the key and undo the whole version. The version tried gets an
 * index of its own, because the key only helps to find an owner.
 */
const createIncompatibleTable = (name: string, owner: string) =>
  `CREATE TABLE IF NOT EXISTS ${name} (
      ${owner} VARCHAR(60) NOT NULL,
      lastTriedCommonVersion VARCHAR(255) NOT NULL,
      lastTriedAt INTEGER NOT NULL,
      PRIMARY KEY (${owner})
    ) WITHOUT ROWID`;

/**
 * `localId` and `lastDoneAt` are column names, such as `vocabularyWritingLocalId` and
 * `lastWrittenAt`. The UNIQUE on `vocabularyId` allows one row per term, and the view of the
 * overview relies on it: with two writing rows its LEFT JOIN would give the term twice, and the
 * overview takes each `vocabularyLocalId` once. A term may also have no row at all. The defaults
 * of 0 agree with the `ifnull(..., 0)` in that view, so a term with a fresh row and one without a
 * row both show level 0 and not disabled. `reviewedCount` comes in a later version and must not be
 * added here.
 */
const createSkillTable = (name: string, localId: string, lastDoneAt: string) =>
  `CREATE TABLE IF NOT EXISTS ${name} (
      ${localId} INTEGER PRIMARY KEY NOT NULL,
      vocabularyId VARCHAR(60) UNIQUE NOT NULL,
      ${lastDoneAt} DATETIME DEFAULT NULL,
      level INTEGER NOT NULL DEFAULT 0,
      disabled INTEGER NOT NULL DEFAULT 0,
      ${syncTimes},
      FOREIGN KEY (vocabularyId) REFERENCES wend_vocabulary (vocabularyId)
    )`;

/**
 * The columns go into the SQL as they are, so one may carry a collation, as in "sortName COLLATE
 * NOCASE". Their order matters: "setId", "vocabularyStatus" gives `(setId, vocabularyStatus)`,
 * which finds the terms of a set, with or without a status, but is little help for a status alone.
 * For the same reason the index on `categoryName` can be dropped once the one on `categoryName`
 * and `categoryImage` exists. IF NOT EXISTS looks at the name only: an index of that name with
 * other columns stays as it was, so changed columns need a new name or a DROP first.
 */
const createIndex = (name: string, table: string, ...columns: string[]) =>
  `CREATE INDEX IF NOT EXISTS ${name} ON ${table} (${columns.join(", ")})`;

/**
 * SQLite adds a NOT NULL column to a table only with a default that isn't null; rows that exist
 * already then read as 0. There is no IF NOT EXISTS for a column, so running the statement twice
 * fails on the duplicate name. This holds because the runner stores the version number in the same
 * transaction: either the column and the number are both there, or neither is and the version can
 * run again. The view of the overview reads `challengePoint`, so the version that adds it must
 * come before the one that creates the view.
 */
const addCount = (table: string, column: string) =>
  `ALTER TABLE ${table} ADD COLUMN ${column} INTEGER NOT NULL DEFAULT 0`;

/** Nobody who looks for "app" means the lines "[platForm: app]" and "[image: https://tovi.app/...]". */
const withoutFields = (text: string) =>
  `substr(${text}, 1, instr(${text} || char(10) || '[', char(10) || '[') - 1)`;

/** Accents that stand apart from their letters, unusual spaces, and what nobody sees. */
const OTHER_SPELLING =
  "\u00a0\u00ad\u0300-\u036f\u0653-\u0655\u1100-\u11ff\u2000-\u200f\u2028-\u202f\u205f-\u206f\u3000\u3099\u309a\ufeff";

/**
 * Append new versions at the end. Within a version the order counts too: the overview is filled by
 * `SELECT *`, so the view must list its columns in the table's order, and the sums of the word
 * books are made from the filled overview. Its search text ends before the first line that starts
 * with "[". In "run", "fast", "[image: x]" on three lines, the line break before "[" is character
 * 9, so 8 are kept: "run" and "fast". A text without such a line meets the appended mark just past
 * its end and stays whole.
 */
export const userMigrations: Migrations = [
  [
    `CREATE TABLE IF NOT EXISTS wend_user (
      userLocalId INTEGER PRIMARY KEY NOT NULL,
      userId VARCHAR(60) UNIQUE NOT NULL,
      email VARCHAR(255) NOT NULL,
      userStatus VARCHAR(60) NOT NULL,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      campaign VARCHAR(255),
      confirmed BOOLEAN,
      displayName VARCHAR(255),
      lang VARCHAR(255),
      phoneNumber VARCHAR(60),
      provider VARCHAR(255),
      photoURL VARCHAR(255),
      username VARCHAR(255),
      timeLearning DATETIME
    )`,
    `CREATE TABLE IF NOT EXISTS wend_set (
      setLocalId INTEGER PRIMARY KEY NOT NULL,
      setId VARCHAR(60) UNIQUE NOT NULL,
      setName VARCHAR(255) NOT NULL,
      learningLanguageCode VARCHAR(60) NOT NULL,
      translatedToLanguageCode VARCHAR(60) NOT NULL,
      setType VARCHAR(60),
      setStatus VARCHAR(60) NOT NULL,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      updatedStatusAt DATETIME NOT NULL,
      firstSyncedAt DATETIME,
      lastSyncedAt DATETIME
    )`,
    createIndex("idx_set_setStatus", "wend_set", "setStatus"),
    createIndex("idx_set_lastSyncedAt", "wend_set", "lastSyncedAt"),
    `CREATE TABLE IF NOT EXISTS wend_set_extra_data (
      extraDataLocalId INTEGER PRIMARY KEY NOT NULL,
      setId VARCHAR(60) NOT NULL,
      dataName VARCHAR(100) NOT NULL,
      dataValue TEXT NOT NULL,
      ${syncTimes},
      UNIQUE (setId, dataName),
      FOREIGN KEY (setId) REFERENCES wend_set (setId)
    )`,
    createIndex("idx_setExtraData_dataName_dataValue", "wend_set_extra_data", "dataName", "dataValue"),
    `CREATE TABLE IF NOT EXISTS wend_vocabulary (
      vocabularyLocalId INTEGER PRIMARY KEY NOT NULL,
      vocabularyId VARCHAR(60) UNIQUE NOT NULL,
      setId VARCHAR(60) NOT NULL,
      vocabularyStatus VARCHAR(60) NOT NULL,
      vocabularyText TEXT NOT NULL,
      level INTEGER NOT NULL,
      lastLearnedAt DATETIME,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      updatedStatusAt DATETIME NOT NULL,
      firstSyncedAt DATETIME,
      lastSyncedAt DATETIME,
      FOREIGN KEY (setId) REFERENCES wend_set (setId)
    )`,
    createIndex("idx_vocabulary_updatedStatusAt", "wend_vocabulary", "updatedStatusAt"),
    createIndex("idx_vocabulary_level", "wend_vocabulary", "level"),
    createIndex("idx_vocabulary_lastSyncedAt", "wend_vocabulary", "lastSyncedAt"),
    `CREATE TABLE IF NOT EXISTS wend_vocabulary_category (
      vocabularyCategoryLocalId INTEGER PRIMARY KEY NOT NULL,
      vocabularyId VARCHAR(60) UNIQUE NOT NULL,
      categoryName VARCHAR(255) NOT NULL,
      categoryImage VARCHAR(255),
      ${syncTimes},
      fieldState VARCHAR(60) NOT NULL,
      FOREIGN KEY (vocabularyId) REFERENCES wend_vocabulary (vocabularyId)
    )`,
    createIndex("idx_vocabulary_category_categoryName", "wend_vocabulary_category", "categoryName"),
    `CREATE TABLE IF NOT EXISTS wend_definition (
      definitionLocalId INTEGER PRIMARY KEY NOT NULL,
      definitionId VARCHAR(60) UNIQUE NOT NULL,
      vocabularyId VARCHAR(60) NOT NULL,
      definitionStatus VARCHAR(60) NOT NULL,
      meaning TEXT NOT NULL,
      wordClasses TEXT NOT NULL,
      source VARCHAR(255) NOT NULL,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      updatedStatusAt DATETIME NOT NULL,
      firstSyncedAt DATETIME,
      lastSyncedAt DATETIME,
      FOREIGN KEY (vocabularyId) REFERENCES wend_vocabulary (vocabularyId)
    )`,
    createIndex("idx_definition_vocabularyId", "wend_definition", "vocabularyId"),
    `CREATE VIRTUAL TABLE IF NOT EXISTS wend_vocabulary_fts4
      USING fts4 (content="wend_vocabulary", vocabularyText)`,
    `CREATE VIRTUAL TABLE IF NOT EXISTS wend_definition_fts4
      USING fts4 (content="wend_definition", meaning)`,
    createDirtyTable("wend_dirty_set_field", "setId", "wend_set"),
    createDirtyTable("wend_dirty_vocabulary_field", "vocabularyId", "wend_vocabulary"),
    createDirtyTable("wend_dirty_definition_field", "definitionId", "wend_definition"),
    `ALTER TABLE wend_set_extra_data
      ADD COLUMN fieldState VARCHAR(60) NOT NULL DEFAULT ${FieldState.TO_BE_SYNCED}`,
    "DROP TABLE IF EXISTS wend_dirty_set_extra_data_field",
    `CREATE TABLE IF NOT EXISTS wend_set_video (
      setId VARCHAR(60) NOT NULL,
      vocabularyId VARCHAR(60) NOT NULL,
      FOREIGN KEY (setId) REFERENCES wend_set (setId),
      FOREIGN KEY (vocabularyId) REFERENCES wend_vocabulary (vocabularyId)
    )`,
  ],
  [
    createIncompatibleTable("wend_incompatible_set", "setId"),
    createIndex(
      "idx_incompatible_set_lastTriedCommonVersion",
      "wend_incompatible_set",
      "lastTriedCommonVersion",
    ),
    createIncompatibleTable("wend_incompatible_vocabulary", "vocabularyId"),
    createIndex(
      "idx_incompatible_vocabulary_lastTriedCommonVersion",
      "wend_incompatible_vocabulary",
      "lastTriedCommonVersion",
    ),
  ],
  [
    createSkillTable("wend_vocabulary_writing", "vocabularyWritingLocalId", "lastWrittenAt"),
    createIndex("idx_vocabulary_writing_level", "wend_vocabulary_writing", "level"),
    createDirtyTable("wend_dirty_vocabulary_writing_field", "vocabularyId", "wend_vocabulary_writing"),
    "DROP INDEX IF EXISTS idx_vocabulary_category_lastSyncedAt",
  ],
  [
    `CREATE TABLE IF NOT EXISTS wend_user_extra_data (
      extraDataLocalId INTEGER PRIMARY KEY NOT NULL,
      userId VARCHAR(60) NOT NULL,
      dataName VARCHAR(100) NOT NULL,
      dataValue TEXT NOT NULL,
      ${syncTimes},
      fieldState VARCHAR(60) NOT NULL,
      UNIQUE (userId, dataName),
      FOREIGN KEY (userId) REFERENCES wend_user (userId)
    )`,
    createIndex("idx_userExtraData_dataName_dataValue", "wend_user_extra_data", "dataName", "dataValue"),
    "ALTER TABLE wend_user ADD COLUMN firstSyncedAt DATETIME",
    "ALTER TABLE wend_user ADD COLUMN lastSyncedAt DATETIME",
    createDirtyTable("wend_dirty_user_field", "userId", "wend_user"),
  ],
  [],
  [
    `CREATE TABLE IF NOT EXISTS wend_vocabulary_local_data (
      vocabularyLocalDataId INTEGER PRIMARY KEY NOT NULL,
      vocabularyId VARCHAR(60) UNIQUE NOT NULL,
      vocabularyTerm TEXT DEFAULT NULL,
      FOREIGN KEY (vocabularyId) REFERENCES wend_vocabulary (vocabularyId)
    )`,
    createIndex("idx_vocabulary_local_data_vocabularyTerm", "wend_vocabulary_local_data", "vocabularyTerm"),
  ],
  [
    `CREATE TABLE IF NOT EXISTS wend_lesson_result (
      lessonResultLocalId INTEGER PRIMARY KEY NOT NULL,
      lessonResultId VARCHAR(60) UNIQUE NOT NULL,
      setId VARCHAR(60) NOT NULL,
      lessonType VARCHAR(60),
      poorCount INTEGER NOT NULL,
      fairCount INTEGER NOT NULL,
      goodCount INTEGER NOT NULL,
      greatCount INTEGER NOT NULL,
      superbCount INTEGER NOT NULL,
      totalCount INTEGER NOT NULL,
      createdAt DATETIME NOT NULL
    )`,
  ],
  [
    createSkillTable("wend_vocabulary_speaking", "vocabularySpeakingLocalId", "lastSpokenAt"),
    createIndex("idx_vocabulary_speaking_level", "wend_vocabulary_speaking", "level"),
    createDirtyTable("wend_dirty_vocabulary_speaking_field", "vocabularyId", "wend_vocabulary_speaking"),
    addCount("wend_vocabulary", "challengePoint"),
  ],
  [
    addCount("wend_vocabulary", "reviewedCount"),
    addCount("wend_vocabulary_speaking", "reviewedCount"),
    addCount("wend_vocabulary_writing", "reviewedCount"),
  ],
  [
    `CREATE TABLE IF NOT EXISTS wend_course_progress (
      courseId VARCHAR(60) PRIMARY KEY NOT NULL,
      dataValue TEXT NOT NULL,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL
    )`,
  ],
  [],
  // What the screens and the upload ask for most.
  [
    createIndex("idx_set_setType_setName", "wend_set", "setType", "setName"),
    createIndex("idx_set_setName", "wend_set", "setName"),
    createIndex("idx_setExtraData_fieldState", "wend_set_extra_data", "fieldState"),
    createIndex("idx_vocabulary_category_fieldState", "wend_vocabulary_category", "fieldState"),
    createIndex("idx_vocabulary_setId", "wend_vocabulary", "setId", "vocabularyStatus"),
    createIndex("idx_set_video_setId", "wend_set_video", "setId"),
    createIndex("idx_set_video_vocabularyId", "wend_set_video", "vocabularyId"),
  ],
  // Over a big word book, joining each term's parts takes too long for a screen. Lists, counts and reviews select
  // by this table instead. It is written together with the terms, from the view; counts need only its index.
  [
    `CREATE TABLE IF NOT EXISTS wend_vocabulary_overview (
      vocabularyLocalId INTEGER UNIQUE NOT NULL,
      setId VARCHAR(60) NOT NULL,
      vocabularyStatus VARCHAR(60) NOT NULL,
      categoryName VARCHAR(255) NOT NULL,
      isWord INTEGER NOT NULL,
      level INTEGER NOT NULL,
      lastLearnedAt DATETIME,
      writingLevel INTEGER NOT NULL,
      lastWrittenAt DATETIME,
      writingDisabled INTEGER NOT NULL,
      speakingLevel INTEGER NOT NULL,
      lastSpokenAt DATETIME,
      speakingDisabled INTEGER NOT NULL,
      challengePoint INTEGER NOT NULL,
      createdAt DATETIME NOT NULL,
      updatedAt DATETIME NOT NULL,
      sortName TEXT NOT NULL,
      searchText TEXT NOT NULL,
      PRIMARY KEY (setId, vocabularyStatus, categoryName, vocabularyLocalId)
    ) WITHOUT ROWID`,
    createIndex(
      "idx_vocabulary_overview",
      "wend_vocabulary_overview",
      ...["setId", "vocabularyStatus", "categoryName", "isWord"],
      ...["level", "lastLearnedAt", "writingLevel", "lastWrittenAt", "writingDisabled"],
      ...["speakingLevel", "lastSpokenAt", "speakingDisabled"],
      ...["challengePoint", "createdAt", "updatedAt", "sortName"],
    ),
    `CREATE VIEW IF NOT EXISTS wend_vocabulary_overview_source AS SELECT
      v.vocabularyLocalId, v.setId, v.vocabularyStatus, ifnull(c.categoryName, 'Default wordbook'),
      v.vocabularyText NOT GLOB 'category_*' AND v.vocabularyText NOT GLOB 'clipbook_*',
      v.level, v.lastLearnedAt,
      ifnull(w.level, 0), w.lastWrittenAt, ifnull(w.disabled, 0),
      ifnull(s.level, 0), s.lastSpokenAt, ifnull(s.disabled, 0),
      v.challengePoint, v.createdAt, v.updatedAt,
      substr(v.vocabularyText, 1, min(40, instr(v.vocabularyText || char(10), char(10)) - 1)),
      ${withoutFields("v.vocabularyText")} || ifnull((
        SELECT char(10) || group_concat(${withoutFields("meaning")}, char(10)) FROM wend_definition AS d
        WHERE d.vocabularyId = v.vocabularyId AND d.definitionStatus = 'ACTIVE'
      ), '')
    FROM wend_vocabulary AS v
      LEFT JOIN wend_vocabulary_category AS c ON c.vocabularyId = v.vocabularyId
      LEFT JOIN wend_vocabulary_writing AS w ON w.vocabularyId = v.vocabularyId
      LEFT JOIN wend_vocabulary_speaking AS s ON s.vocabularyId = v.vocabularyId`,
    "INSERT INTO wend_vocabulary_overview SELECT * FROM wend_vocabulary_overview_source",
    // The picture of a word book is that of any of its terms.
    createIndex("idx_vocabulary_category_image", "wend_vocabulary_category", "categoryName", "categoryImage"),
    "DROP INDEX IF EXISTS idx_vocabulary_category_categoryName",
  ],
  // By its mark the server knows a change that it has stored already.
  [
    "wend_dirty_user_field",
    "wend_dirty_set_field",
    "wend_dirty_vocabulary_field",
    "wend_dirty_definition_field",
    "wend_dirty_vocabulary_writing_field",
    "wend_dirty_vocabulary_speaking_field",
    "wend_user_extra_data",
    "wend_set_extra_data",
    "wend_vocabulary_category",
  ].map((table) => `ALTER TABLE ${table} ADD COLUMN changeMark VARCHAR(60)`),
  [
    ...createWordBookOverview,
    // A search reads this alone, in the order of its results, until its page is full.
    createIndex(
      "idx_vocabulary_overview_name",
      "wend_vocabulary_overview",
      ...["setId", "sortName COLLATE NOCASE", "vocabularyLocalId", "isWord", "searchText"],
    ),
    "CREATE TABLE IF NOT EXISTS wend_last_second (listName VARCHAR(60) PRIMARY KEY NOT NULL, marks TEXT NOT NULL)",
  ],
  // What was due and new in the word books when they were last counted, all of a set and skill in one text.
  // Each count holds for a revision of its word book: whoever lets these begin again must empty this table.
  [
    `CREATE TABLE IF NOT EXISTS wend_review_count (
      setId VARCHAR(60) NOT NULL,
      skill VARCHAR(60) NOT NULL,
      timing TEXT NOT NULL,
      counts TEXT NOT NULL,
      PRIMARY KEY (setId, skill)
    ) WITHOUT ROWID`,
  ],
  // Words that were stored before all were given one spelling: they get it as they are fetched once more.
  [
    `INSERT OR REPLACE INTO wend_incompatible_vocabulary
      SELECT v.vocabularyId, '', 0 FROM wend_vocabulary_overview AS o
        JOIN wend_vocabulary AS v ON v.vocabularyLocalId = o.vocabularyLocalId
      WHERE v.lastSyncedAt IS NOT NULL AND o.searchText GLOB '*[${OTHER_SPELLING}]*'`,
  ],
  // What the server had of a list when the learner changed it here: the two can then be joined (joinLists.ts).
  ["ALTER TABLE wend_set_extra_data ADD COLUMN serverValue TEXT"],
];
