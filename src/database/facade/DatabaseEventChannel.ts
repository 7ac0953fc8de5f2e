/*
 * Offers the events of the bus as a redux-saga channel. The channel subscribes when it is created,
 * and closing it calls the function that ends the subscription.
 */
import { type Buffer, type EventChannel, eventChannel } from "redux-saga";
import type { DatabaseEvent } from "./DatabaseEvent";
import type { DatabaseEventBus } from "./DatabaseEventBus";

export class DatabaseEventChannel {
  constructor(private readonly events: DatabaseEventBus) {}

  /** Keeps what happens while nobody takes from it: equal events once, in the order of their first. */
  createChannel(): EventChannel<DatabaseEvent> {
    return eventChannel((emit) => this.events.subscribe(emit), createMergingBuffer());
  }
}

function createMergingBuffer<T>(): Buffer<T> {
  // A Set ignores a repeat and keeps the first place: A, B, A waits as A, B. Once taken, A can
  // wait again.
  const waiting = new Set<T>();
  const take = () => {
    const [first] = waiting;
    if (first !== undefined) waiting.delete(first);
    return first;
  };
  return {
    isEmpty: () => waiting.size === 0,
    put: (message) => {
      waiting.add(message);
    },
    take,
    flush() {
      const all = [...waiting];
      waiting.clear();
      return all;
    },
  };
}
