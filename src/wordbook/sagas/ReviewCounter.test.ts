/*
 * Checks that stored review counts survive a restart and are renewed only where needed. Each call
 * of start builds a new ReviewCounter on the same database, so whatever is not counted again must
 * have come from storage.
 */
import { countReviews } from "@/database/models/countReviews";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";
import { ReviewCounter } from "./ReviewCounter";

// Wraps the real function, so the counts stay genuine while the calls are recorded.
jest.mock("@/database/models/countReviews", () => {
  const { countReviews } = jest.requireActual("@/database/models/countReviews");
  return { countReviews: jest.fn(countReviews) };
});

const HOUR = 60 * 60 * 1000;
const BOOKS = ["Fruit", "Study", "Poems"];

test("a later start counts only word books that have changed or have more due, and all for another timing", async () => {
  const { userDb, models } = await createLearner();
  const start = async (initialInterval = 24) => {
    // Forgets earlier calls but keeps the wrapped implementation.
    jest.mocked(countReviews).mockClear();
    const counter = new ReviewCounter(userDb, models.categoryModel);
    const skill = {
      name: "READING",
      model: models.spacedRepetitionModel,
      timing: { initialInterval, maxLevel: 10 },
    };
    const counts = await counter.count(ENGLISH, BOOKS, skill);
    // Storing them is waited for by nobody.
    await userDb.executeSql("SELECT 1");
    return {
      counts,
      counted: jest.mocked(countReviews).mock.calls.flatMap(([, filter]) => filter.categoryNames),
    };
  };
  const first = await start();
  expect(first).toMatchObject({ counts: { Fruit: { due: 2, new: 1 } }, counted: BOOKS });
  expect(await start()).toEqual({ ...first, counted: [] });

  // Learning the plum now takes it out of the new words without making it due yet.
  const reviewed = {
    vocabularyId: "plum",
    level: 1,
    lastLearnedAt: new Date(),
    category: { categoryName: "Fruit" },
  };
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(transaction, reviewed, undefined, "local"),
  );
  expect(await start()).toMatchObject({ counts: { Fruit: { due: 2, new: 0 } }, counted: ["Fruit"] });

  // 25 hours is just past the interval of 24, so the plum becomes due: 2 grows to 3.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 25 * HOUR);
  const later = await start().finally(() => clock.mockRestore());
  expect(later.counts).toMatchObject({ Fruit: { due: 3, new: 0 } });
  expect(later.counted).toContain("Fruit");
  // The timing is part of the key, so nothing stored for 24 hours fits.
  expect(await start(48)).toMatchObject({ counted: BOOKS });
});
