import { hide, preventAutoHideAsync, setOptions } from "expo-splash-screen";
import type { SplashScreen } from "./types";

export const splashScreen = {
  keep() {
    setOptions({ fade: true, duration: 250 });
    // It fails when the picture is already gone, which is no loss.
    preventAutoHideAsync().catch(() => {});
  },
  hide,
} satisfies SplashScreen;
