/*
 * Feeds lists of statuses to findPutAwayWords through a stub bus and compares the filter and
 * status it picks.
 */
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { findPutAwayWords } from "./findPutAwayWords";

const { ACTIVE, ARCHIVED, IGNORED } = VocabularyStatus;

// One ACTIVE word is enough for undefined. Two put-away statuses widen the filter to ALL, while
// status names the larger group: 1 archived against 2 ignored gives IGNORED.
test.each([
  [[], undefined],
  [[ARCHIVED, ACTIVE], undefined],
  [[IGNORED, IGNORED], { filter: IGNORED, status: IGNORED }],
  [[ARCHIVED, IGNORED, IGNORED], { filter: VocabularyFilterEnum.ALL, status: IGNORED }],
  [[ARCHIVED, IGNORED, ARCHIVED], { filter: VocabularyFilterEnum.ALL, status: ARCHIVED }],
])("where words are %j, the learner is led to most of them", async (statuses, expected) => {
  const states = statuses.map((vocabularyStatus) => ({ vocabularyStatus }));
  const eventBus = { request: async () => ({ states }) } as unknown as EventBus;
  expect(await findPutAwayWords(eventBus, {})).toEqual(expected);
});
