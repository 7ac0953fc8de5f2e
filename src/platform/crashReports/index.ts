import type { CrashReports } from "./types";

export type { CrashReports };

/** This build has no such service, so failures stay on the device. */
export const crashReports: CrashReports | undefined = undefined;
