/*
 * Builds the delegate of the web reader screen and wires together the smaller delegates behind it.
 * They meet in shared objects: the one model, the one page connection, and single instances of
 * helpers such as the web article delegate. Construction runs from the delegates that need least
 * to the screen delegate, which takes the others. Two links point backwards, from the popup to the
 * lookup and from the bookmarks to the screen, and are arrow functions for that reason.
 */
import { PopupLookupFactory } from "@/dictionary/popup/PopupLookupFactory";
import { SuggestTextDelegate } from "@/dictionary/translate/SuggestTextDelegate";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { HistoryReaderDelegate } from "../library/HistoryReaderDelegate";
import { WebArticleDelegate } from "../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../library/WebBookmarkDelegate";
import { ReadingPlaces } from "../shared/ReadingPlaces";
import { PageArticleDelegate } from "./articles/PageArticleDelegate";
import { PageBookmarkDelegate } from "./bookmarks/PageBookmarkDelegate";
import { PageLookupDelegate } from "./lookup/PageLookupDelegate";
import { ReaderMenuDelegate } from "./menus/ReaderMenuDelegate";
import type { ObservableReaderSearchScreen } from "./ObservableReaderSearchScreen";
import { PageConnection } from "./PageConnection";
import { ReaderSearchScreenDelegate } from "./ReaderSearchScreenDelegate";
import { PageReadAloudDelegate } from "./speaking/PageReadAloudDelegate";
import type { WebReaderParams } from "./WebReaderParams";

export class ReaderSearchScreenFactory extends ScreenFactory<WebReaderParams> {
  createScreenDelegate(model: ObservableReaderSearchScreen): ReaderSearchScreenDelegate {
    const { props, eventBus, observer } = this;
    const { rootStore, observableLightBox } = props;
    const { setStore, networkStore, userStore } = rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    const actionMenuDelegate = new ActionMenuDelegate(observableLightBox, navigatorDelegate);
    const dialogDelegate = this.createDialogDelegate();
    // A function and not a value, so each call reads the set that is current then: after a switch
    // from a "de" set to a "fr" one the next call gives "fr". With no current set it gives "en".
    const getLanguage = () => setStore.currentSet?.learningLanguageCode ?? "en";
    // Read-aloud, lookup, article and screen delegates all get this same instance. A second
    // connection would split them, with some sending to an object that the others do not use.
    const page = new PageConnection();
    const webArticleDelegate = new WebArticleDelegate(eventBus, setStore);
    // The popup has to exist before the lookup delegate, which takes it, yet closing it goes
    // through the lookup delegate. The arrow function defers that access: lookupDelegate is still
    // uninitialised here, so calling closePopup during construction would throw a ReferenceError.
    const popupDelegate = new PopupLookupFactory(props, eventBus, observer).createScreenDelegate(
      model.popup,
      model.translate,
      { closePopup: () => lookupDelegate.hidePopupLookup(), getSource: "reader" },
    );
    const readAloudDelegate = new PageReadAloudDelegate(model, {
      eventBus,
      page,
      voiceDelegate: new VoiceDelegate(setStore),
      networkStore,
      getLanguage,
    });
    const lookupDelegate = new PageLookupDelegate(model, {
      eventBus,
      page,
      popupDelegate,
      readAloudDelegate,
      getLanguage,
    });
    const articleDelegate = new PageArticleDelegate(model, {
      page,
      navigatorDelegate,
      webArticleDelegate,
      networkStore,
      places: new ReadingPlaces(userStore),
    });
    const bookmarkDelegate = new PageBookmarkDelegate(model, {
      navigatorDelegate,
      actionMenuDelegate,
      webBookmarkDelegate: new WebBookmarkDelegate(eventBus, setStore),
      webArticleDelegate,
      historyReaderDelegate: new HistoryReaderDelegate(eventBus, setStore),
      // The same deferral: screenDelegate is assigned only in the next statement, so a page can be
      // opened from here only once this method has got past it.
      open: (params) => screenDelegate.fetchRemoteContent(params),
    });
    const screenDelegate: ReaderSearchScreenDelegate = new ReaderSearchScreenDelegate(model, {
      page,
      lookupDelegate,
      readAloudDelegate,
      articleDelegate,
      bookmarkDelegate,
      menuDelegate: new ReaderMenuDelegate(model, actionMenuDelegate, lookupDelegate),
      popupDelegate,
      suggestTextDelegate: new SuggestTextDelegate(eventBus, setStore),
      learningTimerDelegate: new LearningTimerDelegate(
        observer,
        model.observableLearningTimer,
        new LearningInfoDelegate(dialogDelegate, eventBus, rootStore),
      ),
      navigatorDelegate,
      dialogDelegate,
      networkStore,
      userStore,
      eventBus,
    });
    return screenDelegate;
  }
}
