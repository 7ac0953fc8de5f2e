import { ActionType } from "../actions/ActionType";
import type { Failure } from "../actions/Failure";
import type { InferableAction } from "../actions/InferableAction";
import { redact } from "../utils/redact";
import type { ObservableEventStore } from "./ObservableEventStore";
import { Reducer } from "./Reducer";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.ERROR_TRACKING]: { type: string; error: string };
  }
}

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

  override perform(action: InferableAction): void {
    const { type, payload } = action;
    if (action.is(ActionType.ERROR_TRACKING)) {
      this.eventStore.add(redact(action.payload));
    } else if (type.endsWith("_FAILED")) {
      this.eventStore.add({ type, message: redact(getMessage((payload as Failure | null)?.error)) });
    }
  }
}
