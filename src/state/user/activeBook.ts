import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "../settings/saveUserSettings";

/** The word book that is practised and that takes new words: the chosen one or, where that is gone, the first by name. */
export function getActiveBook<Book extends { categoryName: string }>(
  books: readonly Book[],
  chosenName: string | undefined,
): Book | undefined {
  const byName = (a: Book, b: Book) =>
    a.categoryName.localeCompare(b.categoryName, undefined, { sensitivity: "base" });
  return books.find(({ categoryName }) => categoryName === chosenName) ?? [...books].sort(byName)[0];
}

/** Makes this the word book that is practised and that takes new words, on all of the learner's devices. */
export const saveActiveBook = (eventBus: Pick<EventBus, "request">, categoryName: string): Promise<unknown> =>
  saveUserSettings(eventBus, { [UserExtraDataName.USER_ACTIVE_BOOK]: categoryName });
