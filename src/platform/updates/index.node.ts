/*
 * Plays the part of the update service in tests, which choose through `setAvailable` what `check`
 * answers. That choice is shared by the whole module and lasts until it is set again.
 */
import type { Updates } from "./types";

let isAvailable = false;

export const updates = {
  check: async (_channel) => isAvailable,
  download: async (onProgress) => onProgress(100),
  restart: async () => {},
  labelLastUpdate: undefined,
  setAvailable(value: boolean) {
    isAvailable = value;
  },
} satisfies Updates & { setAvailable(value: boolean): void };
