import { fetch } from "expo/fetch";
import { createEventStream } from "./createEventStream";
import type { EventStream } from "./types";

// Expo's fetch gives the body as it arrives. Named, because a setting of the build can make React Native's the global one.
export const eventStream = createEventStream(fetch) satisfies EventStream;
