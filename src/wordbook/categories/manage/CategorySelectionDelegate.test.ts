/*
 * Checks that a selection outlives a reload that brings back only the first page, and that it
 * drops vanished books once the list is complete. The selection delegate and the list delegate
 * work on one shared state, over a word book opened for testing. The steps build on each other, as
 * each `read` starts again from the first page.
 */
import { ActionType } from "@/core/actions/ActionType";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ENGLISH } from "@/database/testing/createLearner";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import { openWordBook } from "../../testing/openWordBook";
import { CategorySelectionDelegate } from "./CategorySelectionDelegate";

test("selected word books stay selected while the list is read anew from its first page", async () => {
  const { bus, rootStore } = await openWordBook();
  const addBook = (categoryName: string) =>
    bus.request(ActionType.MANAGE__INSERT_CATEGORY, {
      vocabularyCategory: { categoryName, categoryImage: null },
      setId: ENGLISH,
    });
  // With those that the opened word book already has, this makes 24, more than the 20 of one page.
  for (let index = 0; index < 20; index++) await addBook(`Book ${index}`);
  const state = new ObservableCategoryListState();
  const selection = new CategorySelectionDelegate(state);
  const list = new CategoryListDelegate(createFakeScreen({ eventBus: bus, rootStore }), state);
  const read = () => list.prepareAndFetch(VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_NAME_ASC);

  await read();
  // Turns selection mode on. Without it `selectAll` would load the pages but select nothing.
  selection.toggleSelection(state.items![0]!);
  await selection.selectAll();
  expect(state.numOfCategoriesSelected).toBe(24);
  await read();
  // Four of the selected books are not among the 20 loaded now, yet they still count.
  expect([state.items?.length, state.numOfCategoriesSelected]).toEqual([20, 24]);

  // What somebody else has deleted is no longer selected once all pages are there.
  const edit = { type: "changeStatus", newVocabularyStatus: VocabularyStatus.DELETED } as const;
  // Goes past the selection delegate, so nothing here unselects Book 7 directly.
  await bus.request(ActionType.VOCABULARY__BULK_EDIT, {
    filterCondition: {
      filterBy: "VocabularyStatus",
      vocabularyStatus: VocabularyStatus.ACTIVE,
      setId: ENGLISH,
      categoryNames: ["Book 7"],
    },
    edit,
  });
  await read();
  // The 23 books left fill one page of 20 and 3 of the next, so one more fetch completes the list.
  // Until then, a missing book might just not be loaded yet.
  await state.fetchMore();
  expect(state.numOfCategoriesSelected).toBe(23);
});
