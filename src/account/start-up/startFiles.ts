import Feather from "@expo/vector-icons/Feather";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { loadStrings } from "@/core/strings/strings";
import { sleep } from "@/core/utils/sleep";
import { fonts } from "@/platform/fonts";
import { Navigation } from "@/platform/navigation";
import type { ObservableHistoryLoginStore } from "@/state/histories/ObservableHistoryLoginStore";

/** Until then the first screen is still fetching and drawing what it shows. */
const HEAD_START = 1000;

type Logins = Pick<ObservableHistoryLoginStore, "load" | "histories">;

/** What a browser has to fetch around the start. Whatever fails here is asked for again by whoever needs it. */
export const startFiles = {
  /** While the databases open. Who has signed in on this device mostly still is, and goes on to the tabs. */
  async fetchForFirstScreen(logins: Logins): Promise<void> {
    await logins.load();
    const screen = logins.histories.length > 0 ? ScreenName.COURSE_ALL_SCREEN : ScreenName.WELCOME_SCREEN;
    await Promise.allSettled([Navigation.preload(screen), Feather.loadFont()]);
  },

  /**
   * Once the first screen stands: the other cuts and languages must be there before they are shown, and signing in or
   * out leads to the other screen.
   */
  async fetchRest(): Promise<void> {
    await sleep(HEAD_START);
    await Promise.allSettled([
      fonts.loadRest(),
      loadStrings(...Object.values(DisplayLanguage)),
      Navigation.preload(ScreenName.WELCOME_SCREEN),
      Navigation.preload(ScreenName.COURSE_ALL_SCREEN),
    ]);
  },
};
