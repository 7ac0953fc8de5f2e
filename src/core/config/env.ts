/*
 * Resolves the raw settings once, when first imported, for all importers.
 */
import { rawEnv } from "./rawEnv";
import { resolveEnv } from "./resolveEnv";

export type { Env } from "./resolveEnv";

export const env = resolveEnv(rawEnv);
