import { ScreenName } from "@/core/enums/ScreenName";
import { waitForFirstScreen } from "@/core/utils/waitForFirstScreen";
import { Navigation } from "@/platform/navigation";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { preloadDialog } from "@/ui-framework/dialogs/preloadDialog";
import { getLookupLanguages } from "./getLookupLanguages";
import { loadWordMap } from "./sentence/loadWordMap";
import { locateWord } from "./sentence/locateWord";
import { TranslateFullDelegate } from "./translation/TranslateFullDelegate";

const SCREENS = [
  ScreenName.POPUP_LOOK_UP,
  ScreenName.TRANSLATE_SCREEN,
  ScreenName.TRANS_READER_SCREEN,
  ScreenName.WORD_BOOK_SELECT_CONTAINER,
  ScreenName.ADD_WORDBOOK_CONTAINER,
];

/** Fetches all code that looking a word up and saving it needs: once the connection has gone, it is too late. */
export async function preloadLookup(screen: ScreenTools): Promise<void> {
  await waitForFirstScreen();
  await Promise.allSettled([
    ...SCREENS.map((name) => Navigation.preload(name)),
    preloadDialog(),
    import("lzutf8"),
    import("papaparse"),
    loadWordMap(),
  ]);
  new TranslateFullDelegate(screen).openDownloads(...getLookupLanguages(screen.rootStore));
  // The largest, and the only one that a look-up can do without.
  const isLoaded = await import("compromise/two").then(
    () => true,
    () => false,
  );
  // Its first sentence takes it a while.
  if (isLoaded) await locateWord("went", "They went home.");
}
