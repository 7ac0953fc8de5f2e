/*
 * Event streams over the global `fetch`, looked up at each call.
 */
import { createEventStream } from "./createEventStream";
import type { EventStream } from "./types";

export const eventStream = createEventStream((url, init) => fetch(url, init)) satisfies EventStream;
