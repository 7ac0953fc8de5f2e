import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { PronunciationMap } from "../framework/texts/getPronunFromMap";

/** A score without them is better than none at all. */
const LIMIT = 1000;

/** How the words of an English text are pronounced; nothing when nobody knows. */
export const getPronuns = (eventBus: EventBus, text: string): Promise<PronunciationMap> =>
  new Promise((resolve) => {
    const answer = (pronunciations: PronunciationMap) => {
      clearTimeout(timer);
      resolve(pronunciations);
    };
    const timer = setTimeout(answer, LIMIT, {});
    eventBus.pubsub(
      createAction(ActionType.API_YT__GET_PHONETIC, { text }),
      group(
        once(ActionType.API_YT__GET_PHONETIC_SUCCEEDED, ({ data }: { data: PronunciationMap }) =>
          answer(data),
        ),
        once(ActionType.API_YT__GET_PHONETIC_FAILED, () => answer({})),
      ),
    );
  });
