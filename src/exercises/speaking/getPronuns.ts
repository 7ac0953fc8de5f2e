import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { PronunciationMap } from "./getPronunFromMap";

/** A score without them is better than none at all. */
const LIMIT = 1000;

/** How the words of an English text are pronounced; nothing when nobody knows. */
export function getPronuns(eventBus: EventBus, text: string): Promise<PronunciationMap> {
  let timer: ReturnType<typeof setTimeout>;
  const timeUp = new Promise<PronunciationMap>((resolve) => {
    timer = setTimeout(resolve, LIMIT, {});
  });
  return Promise.race([fetchPronuns(eventBus, text), timeUp]).finally(() => clearTimeout(timer));
}

async function fetchPronuns(eventBus: EventBus, text: string): Promise<PronunciationMap> {
  try {
    const { data } = await eventBus.request(ActionType.API_YT__GET_PHONETIC, { text });
    // A word that nobody knows comes as an empty text.
    return Object.fromEntries(Object.entries(data).map(([word, pronuns]) => [word, pronuns || undefined]));
  } catch {
    return {};
  }
}
