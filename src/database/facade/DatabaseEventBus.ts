/*
 * Passes database events to its subscribers, one after another within the publishing call. Writers
 * can tie an event to the commit of their transaction.
 */
import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseTransaction } from "@/platform/database/types";
import type { WriteOptions, WriteSource } from "../rows/WriteSource";
import type { DatabaseEvent } from "./DatabaseEvent";

type Listener = (event: DatabaseEvent) => void;

export class DatabaseEventBus {
  /**
   * Each subscription is an object of its own, so one function can subscribe twice and end either
   * alone.
   */
  private readonly listeners = new Set<{ listener: Listener }>();

  publish(event: DatabaseEvent): void {
    // The copy keeps this round fixed while listeners subscribe or leave.
    for (const { listener } of [...this.listeners]) {
      // A listener that throws must not keep the event from the rest.
      try {
        listener(event);
      } catch (failure) {
        reportFailure(failure, `Listening to ${event}`);
      }
    }
  }

  /** Gives the function that ends the subscription. */
  subscribe(listener: Listener): () => void {
    const entry = { listener };
    this.listeners.add(entry);
    return () => {
      this.listeners.delete(entry);
    };
  }

  /** Tells of a learner's own change once it is stored; downloads are never told. */
  publishAfter(
    transaction: DatabaseTransaction,
    event: DatabaseEvent,
    source: WriteSource,
    options: WriteOptions = {},
  ): void {
    if (source === "local" && !options.doNotPublishEvent) transaction.onCommit(() => this.publish(event));
  }
}
