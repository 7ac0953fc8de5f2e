/*
 * Steers the web reader from one address to the next. Addresses that are passed in, typed or
 * followed from an article go through `setUrl` to `show`, which picks the article at hand or the
 * page itself and sets the model to "loading". The load callbacks then lead to "shown", "offline"
 * or "failed"; a finished load also sets up the page, restarts the learning clock and saves the
 * history. Messages from the page go to the delegates in `parts`, which work on the same page
 * connection. Where `showsForeignPages` is false, the reader fetches articles and steps through
 * `visited` itself.
 */
import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { AdapterConstants } from "@/core/enums/AdapterConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { fetchSuggestions } from "@/dictionary/translate/fetchSuggestions";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { showsForeignPages } from "@/platform/web-view";
import { offerReminder } from "@/state/reminders/offerReminder";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";
import type { Article } from "../article/Article";
import { checkUrl } from "../article/checkUrl";
import { PageArticleDelegate } from "./articles/PageArticleDelegate";
import { PageBookmarkDelegate } from "./bookmarks/PageBookmarkDelegate";
import { dispatchWebViewMessage, type PageMessageHandlers } from "./bridge/dispatchWebViewMessage";
import { PageLookupDelegate } from "./lookup/PageLookupDelegate";
import { ReaderMenuDelegate } from "./menus/ReaderMenuDelegate";
import type { ObservableReaderSearchScreen } from "./ObservableReaderSearchScreen";
import { PageConnection } from "./PageConnection";
import { PageReadAloudDelegate } from "./speaking/PageReadAloudDelegate";
import { toAddress } from "./toAddress";
import type { WebReaderParams } from "./WebReaderParams";

/** At this pace a learner reads, in letters a minute. */
const PACE = 250;
/**
 * In seconds, like the time worked out from `PACE`: half an hour.
 */
const LONGEST_READING = 1800;
const DAY = 86_400_000;

/** Opens pages, and follows the learner from one to the next. */
export class ReaderSearchScreenDelegate {
  /** Where a page is shown as its article, the way back is the reader's own. */
  private readonly visited: string[] = [];
  /**
   * The index in `visited` of the current page. At -1 there is none, and the first address goes to
   * index 0.
   */
  private place = -1;
  /**
   * The address saved to the history last. While it is empty, nothing has been read and no
   * reminder is offered.
   */
  private lastRead = "";
  /** It came with its text, which may be nowhere else to be had. */
  private givenArticle: Article | undefined;
  /**
   * Set just while a load is being timed, so that its end is logged once.
   */
  private loadStartTime: number | undefined;

  /** What the views reach directly. */
  readonly parts;
  private readonly learningTimerDelegate: LearningTimerDelegate;

  constructor(private readonly screen: OpenScreen<WebReaderParams, ObservableReaderSearchScreen>) {
    const { observableScreen: model } = screen;
    const page = new PageConnection();
    const popupDelegate = new PopupLookupDelegate(screen, model, {
      // `lookupDelegate` is created further down, as it needs this popup delegate in turn. The
      // arrow function puts off the access until the card is closed, when both exist.
      closePopup: () => lookupDelegate.hidePopupLookup(),
      getSource: "reader",
    });
    const readAloudDelegate = new PageReadAloudDelegate(screen, page);
    const lookupDelegate: PageLookupDelegate = new PageLookupDelegate(screen, {
      page,
      popupDelegate,
      readAloudDelegate,
    });
    this.parts = {
      page,
      popupDelegate,
      readAloudDelegate,
      lookupDelegate,
      articleDelegate: new PageArticleDelegate(screen, page),
      bookmarkDelegate: new PageBookmarkDelegate(screen, (params) => this.fetchRemoteContent(params)),
      menuDelegate: new ReaderMenuDelegate(screen, lookupDelegate),
    };
    this.learningTimerDelegate = createLearningTimer(screen, model.observableLearningTimer);
  }

  readonly init = (): void => {
    const { popupDelegate } = this.parts;
    const { settings } = this.screen.rootStore.userStore;
    popupDelegate.prepareAndSearch();
    popupDelegate.setUp();
    // Stored with a time one day ahead. `back` overwrites both values with empty strings when the
    // learner leaves the reader that way.
    this.saveLastScreen(ScreenName.EXPLORE_SCREEN, String(Date.now() + DAY));
    runInAction(() => {
      const { model } = this;
      model.lookupLink = settings.lookupLink;
      model.disable = settings.disableLookup;
      model.popupAudio = settings.showPopupReading;
      model.autoPronunciation = settings.autoPronunciation;
      // Without a saved speed the model keeps its own.
      model.speedAudio = settings.readerSpeed ?? model.speedAudio;
    });
    // Comes last, so that the page opens with the settings already in the model.
    this.fetchRemoteContent(this.screen.passedProps);
  };

  readonly fetchRemoteContent = ({ site, topicContent, isShowArticle }: WebReaderParams): void => {
    if (topicContent && isShowArticle) {
      const article = { ...topicContent, image: topicContent.image ?? "" };
      this.givenArticle = article;
      // Must happen before `setUrl`: `show` compares the address with that of `articleView` to
      // decide whether to show the article.
      runInAction(() => {
        this.model.articleView = article;
      });
    }
    const url = topicContent?.url || site?.url;
    // Without an address nothing is opened, and a new reader stays at its start view.
    if (url) this.setUrl(url);
  };

  /** Opens what the address box holds. */
  readonly searchYtAction = (): void => {
    const { searchInput } = this.model;
    if (searchInput.trim()) this.setUrl(toAddress(searchInput));
  };

  readonly setUrl = (url: string): void => {
    // The page that is open already gets no second entry, but is still shown again below.
    if (!checkUrl(url, this.visited[this.place])) {
      // Cuts off what lay ahead, as a browser does: with a, b and c visited and a open, opening d
      // leaves a and d.
      this.visited.splice(this.place + 1, Number.POSITIVE_INFINITY, url);
      this.place = this.visited.length - 1;
    }
    this.show(url);
  };

  readonly manageSites = (): void => this.screen.navigatorDelegate.push(ScreenName.FAVORITE_SITE_SCREEN);

  readonly onFocusInput = (): void =>
    runInAction(() => {
      this.model.isTyping = true;
    });

  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
      this.model.isTyping = true;
      // Clears the old suggestions at once instead of leaving them until the request is answered.
      if (!text) this.model.suggestList = [];
    });
    void fetchSuggestions(this.screen, text).then((texts) =>
      runInAction(() => {
        // Answers may arrive out of order. One for "ca" is dropped when the box already holds
        // "cat".
        if (texts && this.model.searchInput === text) this.model.suggestList = texts;
      }),
    );
  };

  readonly stopTyping = (): void =>
    runInAction(() => {
      this.model.isTyping = false;
      // Throws away what was typed and shows the address of the open page again.
      this.model.searchInput = this.model.url;
    });

  readonly backBrowser = (): void => this.step(-1);
  readonly forwardBrowser = (): void => this.step(1);

  readonly refresh = (): void => {
    const { model, parts } = this;
    // Only a page that is shown as itself can be reloaded in place. An article, or a page that
    // failed, has to go through `show` again.
    if (model.state === "shown" && !model.isShowArticle) {
      parts.page.reload();
      return;
    }
    runInAction(() => {
      // An article made from the page is dropped, so that the address is loaded anew; the one that
      // was passed in is kept and shown again.
      if (model.articleView !== this.givenArticle) model.articleView = null;
    });
    this.show(model.url);
  };

  /** For sites that only a browser can show. */
  readonly openOutside = (): void => {
    openLink(this.model.url).catch((failure) => reportFailure(failure, "links"));
  };

  readonly onHistoryChange = (canGoBack: boolean, canGoForward: boolean): void => {
    // Elsewhere `show` works out both values from `visited`, and the web view's own history must
    // not overwrite them.
    if (!showsForeignPages) return;
    runInAction(() => {
      this.model.canGoBack = canGoBack;
      this.model.canGoForward = canGoForward;
    });
  };

  readonly onNavigationStateChange = ({ url, title }: { url: string; title: string }): void => {
    const { model } = this;
    // An article is a document built by the app, so the address reported for it is not the page's.
    // Addresses such as about:blank are passed over too.
    if (model.isShowArticle || !/^https?:/i.test(url)) return;
    runInAction(() => {
      model.title = title;
      model.url = url;
      // Leaves alone what the learner is typing while the page moves on.
      if (!model.isTyping) model.searchInput = url;
    });
    // Pages that change their address without a new load reach the history from here, as no load
    // end follows.
    this.remember();
  };

  /** The state stays as it is: a page that only changes its own address reports a start, and never an end. */
  readonly onLoadStart = (): void => {
    this.loadStartTime = Date.now();
    RemoteLogger.logEvent("kest_reader_read_news", {});
    this.leavePage();
  };

  readonly setProgressLoadPage = (share: number): void =>
    runInAction(() => {
      // The share runs from 0 to 1 and the model counts in percent, so 0.4 becomes 40.
      this.model.progressLoadPage = share * 100;
    });

  readonly onLoadEnd = (): void => {
    const { model, parts } = this;
    this.logLoadTime();
    runInAction(() => {
      // Must come before `remember`, which ignores a page that is not "shown".
      model.state = "shown";
      model.progressLoadPage = 100;
    });
    // A new document knows nothing of what was sent to the one before, so the look-up mode, height
    // and theme are sent after every load.
    parts.lookupDelegate.sendMode();
    parts.page.send({ height: model.area.height });
    parts.page.send(model.isPageDark ? { SET_DARK_THEME: true } : { SET_NORMAL_THEME: true });
    void parts.articleDelegate.findPlace();
    this.startTime();
    this.remember();
  };

  readonly onError = (): void => {
    this.logLoadTime();
    runInAction(() => {
      // The comparison with `false` matters: while the connection is still unknown, the page
      // counts as failed and not as offline.
      this.model.state = this.screen.rootStore.networkStore.isConnected === false ? "offline" : "failed";
    });
  };

  readonly onLayoutWebview = (top: number, height: number): void => {
    runInAction(() => {
      // Kept as well as sent, because `onLoadEnd` has to tell the height to the next document.
      this.model.area = { top, height };
    });
    this.parts.page.send({ height });
  };

  readonly onMessage = (text: string): void => {
    const { isShowArticle, articleSecret } = this.model;
    // The secret is part of the article's document alone, so it is asked for only while an article
    // is shown.
    dispatchWebViewMessage(text, this.handlers, isShowArticle ? articleSecret : undefined);
  };

  /** Only reading with look-ups is learning: the time up to the last one counts. */
  readonly stopTime = (): void => {
    // The screen calls this when it disappears and again when it is unmounted, so it has to bear
    // being called twice.
    this.parts.readAloudDelegate.stopAudio();
    this.learningTimerDelegate.stopTimer(false, true);
    // What is left on the clock is not counted when the screen closes.
    this.model.observableLearningTimer.reset();
  };

  readonly canStartTime = (): void => {
    // A page that is still loading starts the clock itself in `onLoadEnd`.
    if (this.model.state === "shown") this.learningTimerDelegate.startTimer();
  };

  /** Closes what is open over the page, then the reader. */
  readonly back = (): void => {
    const { popup, isTyping, url } = this.model;
    const { popupDelegate, lookupDelegate } = this.parts;
    // One call closes one layer, the full views before the card. Typing is ended only if there is
    // a page to return to; at the start view the reader closes instead.
    if (popup.showEditSubFull) popupDelegate.hideEditSubFull();
    else if (popup.showDictionaryFull) popupDelegate.hideDictionaryFull();
    else if (this.model.openChangeSpeedAudio) this.parts.readAloudDelegate.togglePopupSpeedAudio();
    else if (popup.args) lookupDelegate.hidePopupLookup();
    else if (isTyping && url) this.stopTyping();
    else {
      this.saveLastScreen("", "");
      this.screen.navigatorDelegate.dismissScreen();
      this.checkShowRemind();
    }
  };

  /**
   * This field is set up before the constructor's body fills `parts`, so each handler looks its
   * delegate up when a message arrives.
   */
  private readonly handlers: PageMessageHandlers = {
    [AdapterConstants.GET_POSITION]: (word) => this.parts.lookupDelegate.setPosition(word),
    [AdapterConstants.GET_TEXT_HTML]: (page) => this.parts.articleDelegate.openTextHtml(page),
    [AdapterConstants.PLAY_WORD]: (piece) => this.parts.readAloudDelegate.playWord(piece),
    [AdapterConstants.FINISH_READ_AUDIO]: () => this.parts.readAloudDelegate.finish(),
    [AdapterConstants.SHOW_PLACE]: ({ place }) => this.parts.articleDelegate.keepPlace(place),
    // Other pages follow their links themselves.
    [AdapterConstants.GET_RESOURCES]: ({ url }) => {
      if (this.model.isShowArticle) this.setUrl(url);
    },
  };

  private get model(): ObservableReaderSearchScreen {
    return this.screen.observableScreen;
  }

  /**
   * Moves in one of three ways: through `visited` where the app keeps the history, back to the
   * article delegate from an article whatever the direction, or through the web view's own
   * history.
   */
  private step(distance: 1 | -1): void {
    const { page, articleDelegate } = this.parts;
    if (!showsForeignPages) {
      const url = this.visited[this.place + distance];
      // There is no entry before the first or after the last, and `place` then stays where it is.
      if (url === undefined) return;
      this.place += distance;
      this.show(url);
    } else if (this.model.isShowArticle) void articleDelegate.showArticleView();
    else if (distance < 0) page.goBack();
    else page.goForward();
  }

  private show(url: string): void {
    const { model, parts } = this;
    // Only a phone's web view tells when it begins to load.
    if (showsForeignPages) this.leavePage();
    else this.onLoadStart();
    // Worked out before the model changes, as the title, the view and the loading below depend on
    // it.
    const hasArticle = checkUrl(model.articleView?.url, url);
    runInAction(() => {
      model.url = url;
      model.searchInput = url;
      model.isTyping = false;
      model.title = hasArticle ? (model.articleView?.title ?? "") : "";
      model.progressLoadPage = 0;
      model.state = "loading";
      // The web view would take the same address or article for no change, and no load would ever end.
      if (hasArticle ? model.isShowArticle : model.opened.uri === url) model.visit++;
      // Set after the check above, which needs to know what was shown until now. The same goes for
      // `opened`.
      model.isShowArticle = hasArticle;
      if (!hasArticle) model.opened = { uri: url };
      if (!showsForeignPages) {
        model.canGoBack = this.place > 0;
        model.canGoForward = this.place < this.visited.length - 1;
      }
    });
    // A web view reports the end of its load by itself. Without one the article is fetched here,
    // and both an empty result and a failed request end in `onError`.
    if (hasArticle || showsForeignPages) return;
    parts.articleDelegate.textHtml(url).then((isFound) => {
      if (!isFound) this.onError();
    }, this.onError);
  }

  /** What was heard and marked belongs to the page that goes. */
  private leavePage(): void {
    const { readAloudDelegate, lookupDelegate, page } = this.parts;
    // Stopped before the card closes, so that closing it finds no reading to go on with.
    readAloudDelegate.stopAudio();
    lookupDelegate.hidePopupLookup();
    page.send({ clearHighLight: true });
  }

  private logLoadTime(): void {
    if (this.loadStartTime === undefined) return;
    RemoteLogger.logEvent("kest_reader_news_load", { duration: (Date.now() - this.loadStartTime) / 1000 });
    this.loadStartTime = undefined;
  }

  /** Who has just read something may want to be reminded of the next time. */
  private checkShowRemind(): void {
    if (this.lastRead) offerReminder(this.screen);
  }

  private remember(): void {
    const { url, title, isShowArticle, articleView, state } = this.model;
    // Called on load ends and on address changes, so the same page comes by repeatedly and is
    // saved once in a row.
    if (state !== "shown" || checkUrl(url, this.lastRead)) return;
    // Set before the request is made, so calls that arrive meanwhile don't save the page again. A
    // failed save is reported and not retried by them.
    this.lastRead = url;
    const article = isShowArticle ? articleView : null;
    this.parts.bookmarkDelegate
      .saveHistoryReader(url, article?.title || title, article?.image)
      .catch((failure) => reportFailure(failure, "reading history"));
  }

  private startTime(): void {
    const { model } = this;
    // Zero when no article is shown or it has no content, which leads to the longest time below.
    const { length } = (model.isShowArticle && model.articleView?.content) || "";
    // The old clock is stopped before it is emptied, and the new limit is set before it starts
    // again.
    this.learningTimerDelegate.stopTimer(false, true);
    model.observableLearningTimer.reset();
    // An article of 1000 characters gets 1000 / 250 * 60 = 240 seconds; from 7500 characters on
    // the limit of 1800 holds.
    model.observableLearningTimer.maxTime = length
      ? Math.min(Math.ceil((length / PACE) * 60), LONGEST_READING)
      : LONGEST_READING;
    this.learningTimerDelegate.startTimer();
  }

  private saveLastScreen(screenName: string, time: string): void {
    void saveUserSettings(
      this.screen.eventBus,
      { [UserExtraDataName.LATEST_SCREEN]: { screenName, time } },
      { isLocal: true },
    );
  }
}
