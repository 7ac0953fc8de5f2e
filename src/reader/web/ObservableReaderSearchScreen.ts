import { computed, observable, observableRef } from "mobx";
import { LearningType } from "@/core/enums/LearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import { ObservablePopupLookupScreen } from "@/dictionary/popup/ObservablePopupLookupScreen";
import { ObservableTranslateScreen } from "@/dictionary/translate/ObservableTranslateScreen";
import { ObservableLearningTimer } from "@/games/framework/timer/ObservableLearningTimer";
import { random } from "@/platform/random";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Article } from "../article/Article";
import { getArticleContent } from "../article/getArticleContent";
import { pageScript } from "./bridge/pageScript";

export type PageState = "start" | "loading" | "shown" | "failed";

export class ObservableReaderSearchScreen extends ObservableScreen {
  readonly popup = new ObservablePopupLookupScreen();
  readonly translate: ObservableTranslateScreen;
  readonly observableLearningTimer = new ObservableLearningTimer(0, 0, LearningType.INPUT);

  /** "start" until a page is opened. */
  @observable accessor state: PageState = "start";
  /** The page that is shown, also after the learner followed its links. */
  @observable accessor url = "";
  @observable accessor title = "";
  /** What the app opened last. It must not follow `url`: the web view would load the page again. */
  @observableRef accessor opened = { uri: "" };
  /** Another number starts the web view afresh. */
  @observable accessor visit = 0;
  @observable accessor searchInput = "";
  @observable accessor isTyping = false;
  @observableRef accessor suggestList: readonly string[] = [];
  @observable accessor progressLoadpage = 0;
  @observable accessor canGoBack = false;
  @observable accessor canGoForward = false;

  @observable accessor isShowArticle = false;
  /** The article of the page, once there is one. */
  @observableRef accessor articleView: Article | null = null;
  @observable accessor isBuildingArticle = false;
  /** Tells the messages of an article's page from those of any other. */
  readonly articleSecret = random.uuid();

  /** Words in links are looked up too; the links then lead nowhere. */
  @observable accessor lookupLink = false;
  /** Look-up is switched off. */
  @observable accessor disable = false;
  @observable accessor autoPronunciation = false;
  /** Where the page is drawn on the screen. */
  @observableRef accessor area = { top: 0, height: 0 };

  @observable accessor isReadAudio = false;
  /** Words can be looked up while the page is read aloud. */
  @observable accessor popupAudio = true;
  @observable accessor speedAudio = MAX_SPEED_AUDIO;

  constructor(componentId: string, hasPage: boolean) {
    super(componentId, ScreenName.READER_SEARCH_SCREEN);
    if (hasPage) this.state = "loading";
    this.translate = new ObservableTranslateScreen(componentId);
  }

  /** What the web view shows. */
  @computed get content(): { uri: string } | { html: string } {
    if (!this.isShowArticle || !this.articleView) return this.opened;
    return { html: getArticleContent(this.articleView, pageScript, this.articleSecret) };
  }
}
