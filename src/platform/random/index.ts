/*
 * Draws random bytes and UUIDs from `expo-crypto`.
 */
import { getRandomValues, randomUUID } from "expo-crypto";
import type { Random } from "./types";

export const random = {
  getBytes: (length) => getRandomValues(new Uint8Array(length)),
  // Small letters are promised to callers, whatever the system returns.
  uuid: () => randomUUID().toLowerCase(),
} satisfies Random;
