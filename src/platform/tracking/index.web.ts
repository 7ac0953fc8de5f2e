/*
 * Answers that there is nothing to ask, and asking does nothing.
 */
import type { Tracking } from "./types";

export const tracking: Tracking = { canAsk: async () => false, ask: async () => {} };
