import { fetch } from "expo/fetch";
import { createEventStream } from "./createEventStream";
import type { EventStream } from "./types";

// The fetch of React Native gives the body only when all of it is there.
export const eventStream = createEventStream(fetch) satisfies EventStream;
