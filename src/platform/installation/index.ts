/*
 * Answers at once: nothing to fetch or protect, and never replaced.
 */
import type { Installation } from "./types";

export const installation: Installation = {
  complete: async () => {},
  protectData: async () => {},
  isReplaced: async () => false,
};
