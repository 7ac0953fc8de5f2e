import { createRawEnv } from "./createRawEnv";
import { environment } from "./environment";
import { resolveEnv } from "./resolveEnv";

export type { Env } from "./resolveEnv";

export const rawEnv = createRawEnv(environment, {
  pageOrigin: typeof document === "undefined" ? undefined : document.location.origin,
  isProduction: process.env.NODE_ENV === "production",
});

export const env = resolveEnv(rawEnv);
