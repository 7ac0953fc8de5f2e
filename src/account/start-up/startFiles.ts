import Feather from "@expo/vector-icons/Feather";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { loadStrings } from "@/core/strings/strings";
import { fonts } from "@/platform/fonts";
import { Navigation } from "@/platform/navigation";

/** What a browser has to fetch around the start. Whatever fails here is asked for again by whoever needs it. */
export const startFiles = {
  /** While the databases open, and nobody knows yet which of the two screens will come. */
  async fetchForFirstScreen(): Promise<void> {
    await Promise.allSettled([
      Navigation.preload(ScreenName.COURSE_ALL_SCREEN),
      Navigation.preload(ScreenName.WELCOME_SCREEN),
      Feather.loadFont(),
    ]);
  },

  /** Once the first screen stands: the other cuts and languages must be there before they are shown. */
  async fetchRest(): Promise<void> {
    await Promise.all([fonts.loadRest(), loadStrings(...Object.values(DisplayLanguage))]);
  },
};
