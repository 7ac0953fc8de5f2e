import type { InferableAction } from "../actions/InferableAction";

export interface EventRecord {
  /** One per dispatch, the same for all its subscribers. */
  eventId: string;
  action: InferableAction;
}

export type Subscriber = (record: EventRecord, remove: () => void) => void;
