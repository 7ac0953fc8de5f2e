import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { compareText } from "@/core/text/compareText";
import { reportFailure } from "@/core/utils/reportFailure";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

const parser = new VocabularyExtraFieldParser();
/** More than anybody has for one meaning, with those that only mention it. */
const MOST = 200;

/** The learner's other words with one of these meanings: whoever types one of them is not wrong. */
export async function fetchSynonyms(
  eventBus: EventBus,
  setId: string,
  term: string,
  meanings: readonly string[],
): Promise<string[]> {
  if (meanings.length === 0) return [];
  try {
    const { vocabularyList } = await eventBus.request(ActionType.GAME__FETCH_VOCABULARY, {
      setId,
      limit: MOST,
      meanings,
    });
    return vocabularyList
      .map(({ vocabularyText }) => parser.parse(vocabularyText).vocabularyTerm)
      .filter((word) => !compareText(word, term));
  } catch (caught) {
    reportFailure(caught, "words with the same meaning");
    return [];
  }
}
