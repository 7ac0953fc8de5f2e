/*
 * Turns failures into entries of the event store. A tracking action is stored as its redacted
 * payload; another action whose type ends in "_FAILED" is cut down to its type and a redacted
 * message, and the rest of its payload is dropped.
 */
import { ActionType } from "../actions/ActionType";
import type { InferableAction } from "../actions/InferableAction";
import { Reducer } from "../store/Reducer";
import { redact } from "../utils/redact";
import type { ObservableEventStore } from "./ObservableEventStore";

/**
 * Anything can be thrown, so null, undefined and objects without a text message all give an empty
 * string.
 */
const getMessage = (error: unknown): string => {
  if (typeof error === "string") return error;
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === "string" ? message : "";
};

/** Keeps every failure, without what tells who the learner is. */
export class EventStoreReducer extends Reducer {
  constructor(private readonly eventStore: ObservableEventStore) {
    super();
  }

  override perform({ type, payload }: InferableAction): void {
    if (type === ActionType.ERROR_TRACKING) {
      this.eventStore.add(redact(payload));
    } else if (type.endsWith("_FAILED")) {
      this.eventStore.add({ type, message: redact(getMessage(payload?.error)) });
    }
  }
}
