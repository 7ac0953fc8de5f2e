import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { removeSpecialCharacter } from "@/core/text/removeSpecialCharacters";
import { parsePronunSimple } from "./parsePronunSimple";

/** Tells how a text is pronounced; an empty text when nobody knows. */
export const getPhoneticSimpleAction = (eventBus: EventBus, written: string): Promise<string> => {
  // The table has no accents: "café" stands there as "cafe".
  const text = removeSpecialCharacter(written);
  return eventBus.request(ActionType.API_YT__GET_PHONETIC, { text }).then(
    ({ data }) => parsePronunSimple(data, text),
    () => "",
  );
};
