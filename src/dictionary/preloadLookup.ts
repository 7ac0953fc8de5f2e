import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { sleep } from "@/core/utils/sleep";
import { Navigation } from "@/platform/navigation";
import { preloadDialog } from "@/ui-framework/dialogs/preloadDialog";
import { getLookupLanguages } from "./getLookupLanguages";
import { TranslateFullDelegate } from "./translation/TranslateFullDelegate";

const SCREENS = [
  ScreenName.POPUP_LOOK_UP,
  ScreenName.TRANSLATE_SCREEN,
  ScreenName.TRANS_READER_SCREEN,
  ScreenName.WORD_BOOK_SELECT_CONTAINER,
  ScreenName.ADD_WORDBOOK_CONTAINER,
];

/** Fetches all code that looking a word up and saving it needs: once the connection has gone, it is too late. */
export async function preloadLookup(eventBus: EventBus, stores: RootStores): Promise<void> {
  // The first tab, which asks for this, is drawn first.
  await sleep(0);
  await Promise.allSettled([
    ...SCREENS.map((name) => Navigation.preload(name)),
    preloadDialog(),
    import("lzutf8"),
    import("papaparse"),
  ]);
  new TranslateFullDelegate(eventBus, stores).openDownloads(...getLookupLanguages(stores));
  // The largest, and the only one that a look-up can do without.
  await import("compromise/two").catch(() => {});
}
