/*
 * Fills a fresh or given platform with one learner's data for tests. The constants and small
 * builders at the top make plain field objects, `sets` and `terms` arrange them, and
 * `createLearner` runs them through the builders, adds time stamps and inserts them. Terms are
 * tied to sets only by the keys of `terms`, which must be ids of sets. The databases have to be
 * connected and checked before the handles are taken and the rows written.
 */
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { SetBuilder } from "../builders/SetBuilder";
import { VocabularyBuilder, type VocabularyFields } from "../builders/VocabularyBuilder";
import { createDatabaseServices } from "../createDatabaseServices";
import { getUserDatabaseName } from "../facade/getUserDatabaseName";

export const USER_ID = "an";
/**
 * Becomes `an_en_any`. The English set below is built without an explicit `setId`, so its terms
 * belong to it only as long as `SetBuilder` gives it this same id; the Chinese one works alike.
 */
export const ENGLISH = `${USER_ID}_en_any`;
export const CHINESE = `${USER_ID}_zh_any`;
export const CATEGORIES = `${USER_ID}_en_category`;

const DAY = 24 * 60 * 60 * 1000;
/** In whole seconds, as rows keep it. */
const NOW = Math.floor(Date.now() / 1000) * 1000;
/**
 * `NOW` is taken once, when the module loads, so equal arguments give equal times throughout a
 * test run: `daysAgo(2)` is 172,800,000 ms before it.
 */
export const daysAgo = (days: number) => new Date(NOW - days * DAY);

const setBuilder = new SetBuilder();
const vocabularyBuilder = new VocabularyBuilder();

/**
 * The first two sets keep the ids the builder gives them. The others have their fields laid over
 * the finished set, so an explicit `setId` or `setType` replaces whatever the builder filled in.
 */
const sets = [
  setBuilder.build(USER_ID, {
    setName: "English",
    learningLanguageCode: "en",
    translatedToLanguageCode: "vi",
  }),
  setBuilder.build(USER_ID, {
    setName: "Chinese",
    learningLanguageCode: "zh",
    translatedToLanguageCode: "vi",
  }),
  ...[
    { setId: CATEGORIES, setName: "Word books", setType: SetType.CATEGORY },
    { setId: "travel", setName: "Travel clips", setType: SetType.CLIP_BOOK },
    { setId: "songs", setName: "Songs", setType: SetType.CLIP_BOOK },
    { setId: "old clips", setName: "Old clips", setType: SetType.CLIP_BOOK, setStatus: SetStatus.DELETED },
    { setId: "watch later", setName: "Watch later", setType: SetType.PLAY_LIST },
    { setId: "favourites", setName: "Favorite Video", setType: SetType.LANGUAGE },
  ].map((fields) => ({ ...setBuilder.build(USER_ID, { learningLanguageCode: "en" }), ...fields })),
];

/**
 * The text doubles as the id, so it has to be unique across all sets unless `fields` brings
 * another id. `fields` is spread last and replaces whole values: "run" swaps the single default
 * meaning for its own two.
 */
const word = (text: string, meaning: string, fields: VocabularyFields = {}) => ({
  vocabularyId: text,
  vocabularyText: text,
  definitions: [{ definitionId: `${text} 1`, meaning, source: "user" }],
  ...fields,
});
/**
 * The id stays "airport" while the text gets a second line holding an image tag.
 */
const clip = (id: string, fields: VocabularyFields = {}) =>
  word(id, "a scene", { vocabularyText: `${id}\n[image:https://example.com/${id}.png]`, ...fields });
/** What stands for a word book. */
const marker = (categoryName: string, fields: VocabularyFields = {}) => {
  // For "Fruit" this gives `category_Fruit_an_en_category`, which serves as both id and text.
  const id = `category_${categoryName}_${CATEGORIES}`;
  const category = { categoryName, categoryImage: `https://example.com/${categoryName}.png` };
  // The empty list replaces the meaning that `word` would otherwise add.
  return word(id, "", { definitions: [], category, ...fields });
};
/**
 * The term only names its book; the image is given on the marker.
 */
const inBook = (categoryName: string) => ({ category: { categoryName, categoryImage: null } });
/** Reviewed this long ago, up to this level. */
const reviewed = (days: number, level: number) => ({
  level,
  lastLearnedAt: daysAgo(days),
  reviewedCount: level,
  writing: { level, lastWrittenAt: daysAgo(days), disabled: false },
  speaking: { level, lastSpokenAt: daysAgo(days), disabled: false },
});

/**
 * Keys are set ids. "watch later" and "favourites" have no entry and so stay empty, and "Poems"
 * has a marker but no words in it. "category theory" begins like a marker's id, yet is an ordinary
 * word in "Study". Of the four words in "Fruit", "typo" is deleted.
 */
const terms: Record<string, VocabularyFields[]> = {
  [ENGLISH]: [
    word("apple", "quả táo", { ...inBook("Fruit"), ...reviewed(2, 1) }),
    word("pear", "quả lê", { ...inBook("Fruit"), ...reviewed(30, 3) }),
    word("plum", "quả mận", inBook("Fruit")),
    word("category theory", "lý thuyết phạm trù", { ...inBook("Study"), ...reviewed(200, 6) }),
    word("library", "thư viện", { ...inBook("Study"), ...reviewed(365, 10) }),
    word("run", "chạy", {
      definitions: [
        { definitionId: "run 1", meaning: "chạy", source: "user" },
        { definitionId: "run 2", meaning: "điều hành", source: "user" },
      ],
    }),
    word("star", "ngôi sao", { vocabularyStatus: VocabularyStatus.STARED, ...reviewed(3, 2) }),
    word("the", "mạo từ", { vocabularyStatus: VocabularyStatus.IGNORED }),
    word("cat", "con mèo", { vocabularyStatus: VocabularyStatus.ARCHIVED, ...reviewed(90, 8) }),
    word("typo", "lỗi", { vocabularyStatus: VocabularyStatus.DELETED, ...inBook("Fruit") }),
  ],
  [CHINESE]: [word("苹果", "quả táo", reviewed(7, 2)), word("书", "sách")],
  [CATEGORIES]: [
    marker("Fruit"),
    marker("Study"),
    marker("Poems"),
    marker("Old", { vocabularyStatus: VocabularyStatus.DELETED }),
  ],
  travel: [
    word("clipbook_travel", "", { definitions: [] }),
    clip("airport"),
    clip("hotel"),
    clip("cut", { vocabularyStatus: VocabularyStatus.DELETED }),
  ],
  songs: [clip("chorus")],
  "old clips": [clip("noise")],
};

/**
 * A learner with both databases open: two language sets with word books, clip books, a play list, and terms of
 * every status whose reviews lie up to a year back. All of it has been synchronised.
 */
export async function createLearner(platform = createDatabasePlatform()) {
  const services = createDatabaseServices(platform);
  const { database, models } = services;
  // Each database is connected and then checked, and handles are taken only after both are ready.
  await database.connectSharedDb("shared");
  await database.checkSharedDb();
  await database.connectUserDb(getUserDatabaseName(USER_ID));
  await database.checkUserDb();
  const sharedDb = database.getDb("shared");
  const userDb = database.getDb("user");

  await sharedDb.transaction((transaction) => {
    models.sessionModel.upsertUserId(transaction, USER_ID);
    models.sessionModel.upsertAccessToken(transaction, "token of an");
  });
  // `updatedAt` equals `lastSyncedAt`, so no row looks changed since its last synchronisation. The
  // same stamps go on the user, the setting, sets, terms and their parts.
  const stamps = {
    createdAt: daysAgo(400),
    updatedAt: daysAgo(2),
    firstSyncedAt: daysAgo(400),
    lastSyncedAt: daysAgo(2),
  };
  // User, sets and terms are written in one transaction, with the sets ahead of the terms that
  // refer to them.
  await userDb.transaction((transaction) => {
    const setting = { dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: "vi", ...stamps };
    const user = { userId: USER_ID, email: "an@example.com", username: "an", provider: "local", ...stamps };
    models.userModel.insertUser(transaction, { ...user, extraData: [setting] }, "remote");
    for (const set of sets) models.setModel.insertSet(transaction, { ...set, ...stamps }, "remote");
    const pairs = Object.entries(terms).flatMap(([setId, list]) =>
      list.map((fields) => {
        // The nested parts are taken out because each needs stamps of its own; stamping the term
        // alone would leave them without any. A part that the built term lacks is left out
        // altogether, since spreading `undefined` adds nothing.
        const { definitions, category, writing, speaking, ...term } = vocabularyBuilder.build(fields);
        const parts = {
          definitions: definitions.map((definition) => ({ ...definition, ...stamps })),
          ...(category && { category: { ...category, ...stamps } }),
          ...(writing && { writing: { ...writing, ...stamps } }),
          ...(speaking && { speaking: { ...speaking, ...stamps } }),
        };
        // `as const` keeps the pair a tuple of term and set id; without it the type would widen to
        // an array of either.
        return [{ ...term, ...stamps, ...parts }, setId] as const;
      }),
    );
    models.vocabularyModel.insertMultipleVocabulary(transaction, pairs, "remote");
  });
  return { ...services, platform, sharedDb, userDb };
}
