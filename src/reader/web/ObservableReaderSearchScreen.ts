import { computed, observable, observableRef } from "mobx";
import { Theme } from "@/core/enums/Theme";
import type { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { random } from "@/platform/random";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Article } from "../article/Article";
import { getArticleContent } from "../article/getArticleContent";
import { ObservableReaderScreen } from "../shared/ObservableReaderScreen";
import { pageScript } from "./bridge/pageScript";

export type PageState = "start" | "loading" | "shown" | "offline" | "failed";

export class ObservableReaderSearchScreen extends ObservableReaderScreen {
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
  @observable accessor progressLoadPage = 0;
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
  /** Where the page is drawn on the screen. */
  @observableRef accessor area = { top: 0, height: 0 };

  constructor(
    hasPage: boolean,
    private readonly themeStore: Pick<ObservableThemeStore, "theme">,
    /** In which articles are taken to be written. */
    private readonly language = "",
  ) {
    super();
    if (hasPage) this.state = "loading";
  }

  /** Articles are dark where the app is; the other pages bring their own colours. */
  get isPageDark(): boolean {
    return this.isShowArticle && this.themeStore.theme === Theme.DARK;
  }

  /** What the web view shows. */
  getContent(): { uri: string } | { html: string } {
    return this.content;
  }

  /** Built once for each article and theme: every new document is loaded anew. */
  @computed private get content(): { uri: string } | { html: string } {
    if (!this.isShowArticle || !this.articleView) return this.opened;
    return {
      html: getArticleContent(
        this.articleView,
        pageScript,
        this.articleSecret,
        getPalette(this.themeStore.theme),
        this.language,
      ),
    };
  }
}
