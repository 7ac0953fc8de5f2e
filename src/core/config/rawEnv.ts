import { device } from "@/platform/device";
import { createRawEnv } from "./createRawEnv";
import { environment } from "./environment";

/** Unchecked, so it can be read where `env` has failed. */
export const rawEnv = createRawEnv(environment, {
  platform: device.platform,
  pageOrigin: typeof document === "undefined" ? undefined : document.location.origin,
  isProduction: process.env.NODE_ENV === "production",
});
