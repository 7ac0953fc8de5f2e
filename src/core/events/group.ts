import type { Subscriber } from "./Subscriber";

/** One subscriber made of several: a `once` among them that matches ends them all. */
export const group =
  (...subscribers: Subscriber[]): Subscriber =>
  (record, remove) => {
    for (const subscriber of subscribers) subscriber(record, remove);
  };
