/*
 * Does nothing at either call, as Node shows no picture.
 */
import type { SplashScreen } from "./types";

export const splashScreen = { keep() {}, hide() {} } satisfies SplashScreen;
