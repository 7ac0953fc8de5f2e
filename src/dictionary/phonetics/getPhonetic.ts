/*
 * Asks for a pronunciation over the event bus and hands the result to a callback. A failed request
 * gives an empty text, and so does an answer that lacks one of the words, since
 * `parsePronunSimple` wants them all.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { Pronunciations } from "../offline/PronunModel";
import { parsePronunSimple } from "./parsePronunSimple";

/** Tells how a text is pronounced; an empty text when nobody knows. */
export function getPhonetic(eventBus: EventBus, text: string, done: (phonetic: string) => void): void {
  eventBus.pubsub(
    createAction(ActionType.API_YT__GET_PHONETIC, { text }),
    group(
      once(ActionType.API_YT__GET_PHONETIC_SUCCEEDED, ({ data }: { data: Pronunciations }) =>
        done(parsePronunSimple(data, text)),
      ),
      once(ActionType.API_YT__GET_PHONETIC_FAILED, () => done("")),
    ),
  );
}
