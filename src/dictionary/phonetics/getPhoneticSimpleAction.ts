import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { parsePronunSimple } from "./parsePronunSimple";

/** Tells how a text is pronounced; an empty text when nobody knows. */
export const getPhoneticSimpleAction = (eventBus: EventBus, text: string): Promise<string> =>
  eventBus.request(ActionType.API_YT__GET_PHONETIC, { text }).then(
    ({ data }) => parsePronunSimple(data, text),
    () => "",
  );
