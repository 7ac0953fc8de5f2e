/*
 * Turns a learner's choice of terms into a database filter, wrapping its single status in a list.
 */
import type { TermFilter } from "@/database/queries/terms";
import type { TermChoice } from "@/state/terms/ReviewRequests";

export const toTermFilter = ({ setId, selectedCategoryNames, vocabularyStatus }: TermChoice): TermFilter => ({
  setId,
  categoryNames: selectedCategoryNames,
  statuses: vocabularyStatus && [vocabularyStatus],
});
