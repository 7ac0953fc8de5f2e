/*
 * Leaves the screen alone: both calls return without doing anything.
 */
import type { KeepAwake } from "./types";

export const keepAwake = { activate() {}, deactivate() {} } satisfies KeepAwake;
