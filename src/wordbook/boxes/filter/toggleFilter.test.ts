/*
 * Runs toggleFilter through a table of chosen filters, tapped filter and expected result. The rows
 * cover leaving ALL, dropping the last filter, replacing one or two, taking one out of two, and
 * tapping ALL itself.
 */
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { VocabularyFilter } from "../../categories/terms/vocabularyFilters";
import { toggleFilter } from "./toggleFilter";

const { ALL, DUE_LISTEN_READ: DUE } = VocabularyFilterEnum;
const { STARED, ARCHIVED } = VocabularyStatus;

test.each<[readonly VocabularyFilter[], VocabularyFilter, readonly VocabularyFilter[]]>([
  [[ALL], DUE, [DUE]],
  [[DUE], DUE, [ALL]],
  [[DUE], STARED, [STARED]],
  [[DUE, STARED], DUE, [STARED]],
  [[DUE, STARED], ARCHIVED, [ARCHIVED]],
  [[ALL], ALL, [ALL]],
])("with %s chosen, a tap on %s leaves %s", (filters, tapped, left) => {
  expect(toggleFilter(filters, tapped)).toEqual(left);
});
