/*
 * Builds the delegates that work on one reader's model and wires them to each other. Control runs
 * both ways between three of them: the popup, the read-aloud delegate and the selection delegate
 * are built in that order, each later one receiving the earlier ones, while the popup reaches the
 * selection through a callback that is resolved when it is called. The pages delegate comes first
 * because reading aloud, selection, search and text handling all take it. The parts share the one
 * `model`, so what one delegate changes there is what the others read.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { PopupLookupFactory } from "@/dictionary/popup/PopupLookupFactory";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { ClipboardHistoryDelegate } from "../library/ClipboardHistoryDelegate";
import { HistoryReaderDelegate } from "../library/HistoryReaderDelegate";
import { SaveClipboardDelegate } from "../library/SaveClipboardDelegate";
import { ReadingPlaces } from "../shared/ReadingPlaces";
import type { ReaderParts } from "./ClipboardReaderScreenDelegate";
import { ReaderTextDelegate } from "./library/ReaderTextDelegate";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { ReaderPagesDelegate } from "./pages/ReaderPagesDelegate";
import { ReaderSearchDelegate } from "./search/ReaderSearchDelegate";
import { ClipboardPageBookDelegate } from "./selection/ClipboardPageBookDelegate";
import { ReaderSettingsDelegate } from "./settings/ReaderSettingsDelegate";
import { ReadAloudDelegate } from "./speaking/ReadAloudDelegate";

/** Builds the parts of a reader. Those of scans and documents use it as it is, with a model of their own. */
export class ClipboardReaderScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  /** `source` names the reader in the statistics and as the source of saved words. */
  createParts(model: ObservableClipboardReaderScreen, source = "clipboard"): ReaderParts {
    const { props, eventBus, observer } = this;
    const { rootStore } = props;
    const { setStore, networkStore } = rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createDialogDelegate();
    // The set is looked up at each call, so a delegate that holds this function follows a change
    // of the current set. With no current set the language is "en".
    const getLanguage = () => setStore.currentSet?.learningLanguageCode ?? "en";
    const pagesDelegate = new ReaderPagesDelegate(model.layout);
    // `closePopup` names `selectionDelegate`, which is declared further down. The arrow function
    // puts off that access; if it were called before the `const` below is initialised, it would
    // throw a ReferenceError.
    const popupDelegate = new PopupLookupFactory(props, eventBus, observer).createScreenDelegate(
      model.popup,
      model.translate,
      { closePopup: () => selectionDelegate.closePopup(), getSource: source },
    );
    const readAloudDelegate = new ReadAloudDelegate(model, {
      eventBus,
      pagesDelegate,
      popupDelegate,
      voiceDelegate: new VoiceDelegate(setStore),
      networkStore,
      getLanguage,
    });
    const selectionDelegate = new ClipboardPageBookDelegate(model, {
      pagesDelegate,
      popupDelegate,
      readAloudDelegate,
      getLanguage,
    });
    // One instance goes both to the text delegate and into the returned parts, so whoever takes
    // `places` from the parts works with the same object as the text delegate.
    const places = new ReadingPlaces(rootStore.userStore);
    return {
      getLanguage,
      places,
      pagesDelegate,
      selectionDelegate,
      readAloudDelegate,
      popupDelegate,
      searchDelegate: new ReaderSearchDelegate(model, pagesDelegate, readAloudDelegate),
      settingsDelegate: new ReaderSettingsDelegate(model, eventBus, rootStore, navigatorDelegate),
      textDelegate: new ReaderTextDelegate(model, {
        pagesDelegate,
        dialogDelegate,
        navigatorDelegate,
        saveClipboardDelegate: new SaveClipboardDelegate(eventBus, setStore, rootStore.userStore),
        clipboardHistoryDelegate: new ClipboardHistoryDelegate(eventBus, setStore, rootStore.userStore),
        historyReaderDelegate: new HistoryReaderDelegate(eventBus, setStore),
        places,
      }),
      learningTimerDelegate: new LearningTimerDelegate(
        observer,
        model.observableLearningTimer,
        new LearningInfoDelegate(dialogDelegate, eventBus, rootStore),
      ),
      // The light box opens when this is called, not when the parts are built.
      openDialogExplain: () =>
        navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN, {}),
    };
  }
}
