/*
 * Keeps the values in a map in memory, so they are gone when the process ends.
 */
import type { Storage } from "./types";

const values = new Map<string, string>();

export const storage = {
  getItem: async (key) => values.get(key) ?? null,
  async setItem(key, value) {
    values.set(key, value);
  },
  async removeItem(key) {
    values.delete(key);
  },
  getKeys: async () => [...values.keys()],
} satisfies Storage;
