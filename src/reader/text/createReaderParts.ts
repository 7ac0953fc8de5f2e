/*
 * Builds the delegates of a reader from its open screen and returns them as one object. The order
 * of the statements matters: the pages delegate is needed by several others, the popup by reading
 * aloud, and both of these by the selection. The popup in turn closes through the selection, which
 * exists only later, so that link is a callback.
 */
import { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ClipboardHistoryDelegate } from "../library/ClipboardHistoryDelegate";
import { HistoryReaderDelegate } from "../library/HistoryReaderDelegate";
import { SaveClipboardDelegate } from "../library/SaveClipboardDelegate";
import { ReadingPlaces } from "../shared/ReadingPlaces";
import { ReaderTextDelegate } from "./library/ReaderTextDelegate";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { ReaderPagesDelegate } from "./pages/ReaderPagesDelegate";
import { ReaderSearchDelegate } from "./search/ReaderSearchDelegate";
import { ClipboardPageBookDelegate } from "./selection/ClipboardPageBookDelegate";
import { ReaderSettingsDelegate } from "./settings/ReaderSettingsDelegate";
import { ReadAloudDelegate } from "./speaking/ReadAloudDelegate";

/**
 * Derived from the returned object, so a part that is added or removed there changes this type
 * with it.
 */
export type ReaderParts = ReturnType<typeof createReaderParts>;

/**
 * What the readers of texts, scans and documents work with. `source` names the reader in the statistics and as the
 * source of saved words.
 */
export function createReaderParts(
  screen: OpenScreen<object, ObservableClipboardReaderScreen>,
  source = "clipboard",
) {
  const { observableScreen: model, rootStore } = screen;
  const pagesDelegate = new ReaderPagesDelegate(model.layout);
  const popupDelegate = new PopupLookupDelegate(screen, model, {
    // Must not run while the parts are being built: `selectionDelegate` is a `const` from a later
    // statement, and touching it before that throws a ReferenceError.
    closePopup: () => selectionDelegate.closePopup(),
    getSource: source,
  });
  const readAloudDelegate = new ReadAloudDelegate(screen, pagesDelegate, popupDelegate);
  // The type is written out because this delegate and the popup refer to each other, so TypeScript
  // need not infer it by way of the popup.
  const selectionDelegate: ClipboardPageBookDelegate = new ClipboardPageBookDelegate(screen, {
    pagesDelegate,
    popupDelegate,
    readAloudDelegate,
  });
  // The text delegate and the returned parts hold this same instance, so the two do not keep
  // places through separate objects.
  const places = new ReadingPlaces(rootStore.userStore);
  return {
    places,
    pagesDelegate,
    selectionDelegate,
    readAloudDelegate,
    popupDelegate,
    searchDelegate: new ReaderSearchDelegate(model, pagesDelegate, readAloudDelegate),
    settingsDelegate: new ReaderSettingsDelegate(screen),
    textDelegate: new ReaderTextDelegate(screen, {
      pagesDelegate,
      places,
      saveClipboardDelegate: new SaveClipboardDelegate(screen),
      clipboardHistoryDelegate: new ClipboardHistoryDelegate(screen),
      historyReaderDelegate: new HistoryReaderDelegate(screen),
    }),
    learningTimerDelegate: createLearningTimer(screen, model.observableLearningTimer),
  };
}
