/*
 * Checks the observable forms of terms and word books: what they derive from the stored record,
 * what they hand back, and how MobX views follow their changes. One built term serves as the
 * record for the tests of terms.
 */
import { autorun, runInAction } from "mobx";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ObservableCategory } from "./ObservableCategory";
import { ObservableVocabulary } from "./ObservableVocabulary";

const term = new VocabularyBuilder().build({
  vocabularyText: "cat\n[ipa: kæt]",
  definitions: [{ meaning: "[n] mèo\n[example: a black cat]" }],
  writing: { level: 2 },
});

test("a term on a screen can be handed on as it is stored", () => {
  // The two phrases and the selection below belong to the screen, and toRaw must leave them out
  // again.
  const vocabulary = new ObservableVocabulary({ ...term, wordPhrase: "cat", contextPhrase: "a black cat" });
  runInAction(() => vocabulary.isSelected.set(true));
  expect(vocabulary.toRaw()).toEqual(term);
  expect(vocabulary.vocabularyTerm).toBe("cat");
  expect(vocabulary.vocabularyExtraFields.ipa).toEqual([["kæt"]]);
  expect(vocabulary.definitions[0]).toMatchObject({ plainMeaning: "mèo" });
  expect(vocabulary.lastWritingFromNow).toBe("");
});

test("a review that was made while the clock was ahead does not lie in the future", () => {
  // 400 days ahead, far enough that a plain difference to now would read as a time to come.
  const lastLearnedAt = new Date(Date.now() + 400 * 24 * 60 * 60 * 1000);
  expect(new ObservableVocabulary({ ...term, lastLearnedAt }).lastLearnedFromNow).toMatch(/ago/);
});

test("views follow a term's status, its text and the skills that it gets later", () => {
  const vocabulary = new ObservableVocabulary(term);
  const seen: unknown[] = [];
  // Runs once at once and again after a change to what it has read. The skill is read while still
  // undefined, so that its later arrival is noticed too.
  const stop = autorun(() => {
    const { vocabularyStatus, vocabularyTerm, speaking } = vocabulary;
    seen.push([vocabularyStatus, vocabularyTerm, speaking?.level]);
  });
  runInAction(() => {
    vocabulary.vocabularyStatus = VocabularyStatus.ARCHIVED;
  });
  // Both changes share one action, so the view runs once for them and never sees "cats" without
  // the level.
  runInAction(() => {
    vocabulary.vocabularyText = "cats";
    vocabulary.speaking = new VocabularyBuilder().build({ speaking: { level: 4 } }).speaking;
  });
  stop();
  expect(seen).toEqual([
    ["ACTIVE", "cat", undefined],
    ["ARCHIVED", "cat", undefined],
    ["ARCHIVED", "cats", 4],
  ]);
});

test("a new word book needs only a name, and counted reviews can be carried over", () => {
  const spacedRepetitionCounts = { due: 3, new: 1 };
  // The second argument carries the counts over; the fields that were not given are expected as
  // empty text or zero.
  const category = new ObservableCategory({ categoryName: "Food" }, { spacedRepetitionCounts });
  expect(category).toMatchObject({
    categoryName: "Food",
    id: "",
    challengePoint: 0,
    srLevel0Count: 0,
    skLevel9To10Count: 0,
    spacedRepetitionCounts,
  });
});
