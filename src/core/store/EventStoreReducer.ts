/*
 * Records failures from all over the app in the event store. It goes by the ending of the action's
 * type instead of a table of handlers, so a new request's `_FAILED` answer is kept without being
 * listed here. Both paths redact the text before it is stored.
 */
import { ActionType } from "../actions/ActionType";
import type { Failure } from "../actions/Failure";
import type { InferableAction } from "../actions/InferableAction";
import type { ServerErrorRecord } from "../request/handleServerError";
import { redact } from "../utils/redact";
import type { ObservableEventStore } from "./ObservableEventStore";
import { Reducer } from "./Reducer";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.ERROR_TRACKING]: { type: string; error: string };
  }
}

/** The reason in the words of whoever failed. What a server refused comes with its status. */
function getMessage({ error, errorCode = "" }: Failure): string {
  if (typeof error === "string") return error;
  // The fallback matters for a failure without an error, as destructuring null would throw.
  const { message, messages, status } = (error ?? {}) as Partial<Error & ServerErrorRecord>;
  // An empty message also falls through to the next source. With status 404, no messages and the
  // code X, the result is "404 X".
  const reason = message || messages?.[0]?.message || errorCode;
  return status ? `${status} ${reason}` : reason;
}

/** Keeps every failure, without what tells who the learner is. */
export class EventStoreReducer extends Reducer {
  constructor(private readonly eventStore: ObservableEventStore) {
    super();
  }

  override perform(action: InferableAction): void {
    const { type, payload } = action;
    if (action.is(ActionType.ERROR_TRACKING)) {
      this.eventStore.add(redact(action.payload));
    } else if (type.endsWith("_FAILED")) {
      // A failure without a payload is still recorded, with an empty message.
      this.eventStore.add({ type, message: redact(getMessage((payload as Failure | null) ?? {})) });
    }
  }
}
