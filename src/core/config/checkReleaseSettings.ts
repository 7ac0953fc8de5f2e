import { createRawEnv } from "./createRawEnv";
import { environment } from "./environment";
import { resolveEnv } from "./resolveEnv";

/** For the bundler: fails as a release with these settings would fail at its launch on a learner's phone. */
export function checkReleaseSettings(platform: "ios" | "android"): void {
  resolveEnv(createRawEnv(environment, { platform, isProduction: true }));
}
