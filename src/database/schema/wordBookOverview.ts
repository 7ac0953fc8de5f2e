// Part of a released version of the user's database: a change needs a new version.

const KEY = ["setId", "vocabularyStatus", "categoryName"];
const SKILL_LEVELS = { sr: "level", wr: "writingLevel", sk: "speakingLevel" };
const LEVEL_RANGES = { 0: [0, 0], "1To3": [1, 3], "4To6": [4, 6], "7To8": [7, 8], "9To10": [9, 10] };

/** Each sum of a word book, with what a row of the terms' overview adds to it. */
const getShares = (row: string): [column: string, share: string][] => [
  ["totalCount", "1"],
  ["challengePoint", `${row}.challengePoint`],
  ...Object.entries(SKILL_LEVELS).flatMap(([skill, level]) =>
    Object.entries(LEVEL_RANGES).map(([range, [first, last]]): [string, string] => [
      `${skill}Level${range}Count`,
      `(${row}.${level} BETWEEN ${first} AND ${last})`,
    ]),
  ),
];
const forEachSum = (row: string, write: (column: string, share: string) => string) =>
  getShares(row)
    .map(([column, share]) => write(column, share))
    .join(", ");

/**
 * The sums of each word book's words, a row per status, so that listing word books reads no terms. Triggers keep
 * them in step with the terms' overview. `revision` rises with every change, and no row is ever removed.
 * `createdAt` is that of the oldest word; when that one leaves it is null, until `writeTerms` has looked it up.
 */
export const createWordBookOverview: readonly string[] = [
  `CREATE TABLE IF NOT EXISTS wend_word_book_overview (
    setId VARCHAR(60) NOT NULL,
    vocabularyStatus VARCHAR(60) NOT NULL,
    categoryName VARCHAR(255) NOT NULL,
    revision INTEGER NOT NULL,
    createdAt DATETIME,
    ${forEachSum("", (column) => `${column} INTEGER NOT NULL`)},
    PRIMARY KEY (${KEY})
  ) WITHOUT ROWID`,
  `INSERT INTO wend_word_book_overview
    SELECT ${KEY}, 1, min(createdAt), ${forEachSum("term", (_, share) => `sum(${share})`)}
    FROM wend_vocabulary_overview AS term WHERE isWord = 1 GROUP BY ${KEY}`,
  `CREATE TRIGGER IF NOT EXISTS trg_word_book_add AFTER INSERT ON wend_vocabulary_overview WHEN NEW.isWord BEGIN
    INSERT INTO wend_word_book_overview
    VALUES (${KEY.map((column) => `NEW.${column}`)}, 1, NEW.createdAt, ${forEachSum("NEW", (_, share) => share)})
    ON CONFLICT (${KEY}) DO UPDATE SET revision = revision + 1, createdAt = min(createdAt, excluded.createdAt),
      ${forEachSum("", (column) => `${column} = ${column} + excluded.${column}`)};
  END`,
  `CREATE TRIGGER IF NOT EXISTS trg_word_book_remove AFTER DELETE ON wend_vocabulary_overview WHEN OLD.isWord BEGIN
    UPDATE wend_word_book_overview SET revision = revision + 1, createdAt = nullif(createdAt, OLD.createdAt),
      ${forEachSum("OLD", (column, share) => `${column} = ${column} - ${share}`)}
    WHERE ${KEY.map((column) => `${column} = OLD.${column}`).join(" AND ")};
  END`,
];
