/*
 * Requests the active word books first, because their names are the input of the three count
 * requests, one per skill, which then run side by side. The replies are joined by word book name
 * into new ObservableCategory objects. The function itself assigns nothing to the store and hands
 * the map to its caller.
 */
import { ActionType } from "@/core/actions/ActionType";
import { CategorySortType } from "@/core/enums/CategorySortType";
import type { LessonType } from "@/core/enums/LessonType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableCategory } from "@/state/terms/ObservableCategory";

/** The word books of a set by name, with what is due and new in them now. */
export async function fetchCountedCategories(
  eventBus: EventBus,
  {
    currentSet,
    existingCurrentSetId: setId,
  }: Pick<ObservableSetStore, "currentSet" | "existingCurrentSetId">,
): Promise<Map<string, ObservableCategory>> {
  const { categoryList } = await eventBus.request(ActionType.MY_LIBRARY__FETCH_CATEGORY, {
    filterCondition: { setId, vocabularyStatus: VocabularyStatus.ACTIVE },
    sortType: CategorySortType.SORT_BY_COUNT_DESC,
    limit: Number.POSITIVE_INFINITY,
  });
  const categoryNames = categoryList.map(({ categoryName }) => categoryName);
  const count = (skill: `${LessonType}`) =>
    eventBus.request(ActionType[`MANAGE__FETCH_${skill}_DUE_AND_NEW_COUNTS`], {
      setId,
      initialInterval: getInitialIntervals(currentSet)[skill],
      categoryNames,
    });
  // One failed count rejects the whole call, so no map with partial counts comes out.
  const [input, writing, speaking] = await Promise.all([
    count("SPACED_REPETITION"),
    count("WRITING"),
    count("SPEAKING"),
  ]);
  // Keeps the order of the list, by which countPracticeLeft ranks the other skills: one with work
  // in an earlier book comes first.
  return new Map(
    categoryList.map((book) => {
      const { categoryName: name } = book;
      const counts = {
        spacedRepetitionCounts: input[name],
        writingCounts: writing[name],
        speakingCounts: speaking[name],
      };
      return [name, new ObservableCategory(book, counts)];
    }),
  );
}
