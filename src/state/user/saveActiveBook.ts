import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "../settings/saveUserSettings";

/** Makes this the word book that is practised and that takes new words, on all of the learner's devices. */
export const saveActiveBook = (eventBus: Pick<EventBus, "request">, categoryName: string): Promise<unknown> =>
  saveUserSettings(eventBus, { [UserExtraDataName.USER_ACTIVE_BOOK]: categoryName });
