/*
 * Keeps secrets unencrypted in memory until the process ends; `moves` has no effect here.
 */
import type { SecureStorage } from "./types";

const values = new Map<string, string>();

export const secureStorage: SecureStorage = {
  get: async (key) => values.get(key) ?? null,
  async set(key, value) {
    values.set(key, value);
  },
  async delete(key) {
    values.delete(key);
  },
};
