/*
 * Keeps the typed name of a page and saves the page under it, as an article or as a plain
 * bookmark. The name starts as the passed title, changes in the model with each keystroke, and is
 * read again only when saving. The screen closes after the write has succeeded; a failure leaves
 * it open with the name still there.
 */
import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { webReaderStrings } from "../../webReaderStrings";

/** The page that is kept, and the record that it has already. */
export interface SaveBookmarkParams {
  url: string;
  image?: string | null;
  title: string;
  /** The article of the page, when that is kept. */
  content?: string;
  /**
   * Chooses where the page is saved; content alone doesn't make it an article.
   */
  isArticle?: boolean;
  /**
   * With an id the record is saved under that id again; without one the delegate's own new id is
   * used.
   */
  id?: string;
  createdAt?: Date;
  isEdit?: boolean;
  savedSuccess?(): void;
}

export class ObservableSaveWebBookmarkScreen extends ObservableScreen {
  @observable accessor name: string;

  constructor(name: string) {
    super();
    this.name = name;
  }
}

export class SaveWebBookmarkScreenDelegate {
  /** Who presses twice still saves one bookmark. */
  private readonly newId = random.uuid();

  constructor(private readonly screen: OpenScreen<SaveBookmarkParams, ObservableSaveWebBookmarkScreen>) {}

  readonly changeWebBookmarkName = (name: string): void =>
    runInAction(() => {
      // Written inside an action, as MobX expects of changes to observed state.
      this.screen.observableScreen.name = name;
    });

  readonly clearSearchInput = (): void => this.changeWebBookmarkName("");

  /** A page without a name of its own goes by its address. */
  readonly save = async (): Promise<void> => {
    const { passedProps, observableScreen, navigatorDelegate, dialogDelegate } = this.screen;
    const { id, url, image, createdAt, content = "", isArticle, savedSuccess } = passedProps;
    const articles = new WebArticleDelegate(this.screen);
    const bookmarks = new WebBookmarkDelegate(this.screen);
    const now = new Date();
    // A name of spaces trims to nothing, so the address becomes the title. A passed createdAt is
    // kept, so a renamed bookmark doesn't move in a list sorted by it; updatedAt is the present
    // moment each time.
    const bookmark = {
      id: id ?? this.newId,
      title: observableScreen.name.trim() || url,
      url,
      image,
      createdAt: createdAt ?? now,
      updatedAt: now,
    };
    try {
      await (isArticle ? articles.saveAdd({ ...bookmark, content }) : bookmarks.saveAdd(bookmark));
    } catch (caught) {
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      // Leaves before the screen is dismissed and before savedSuccess, so the learner can press
      // save again.
      return;
    }
    navigatorDelegate.dismissScreen();
    if ((isArticle ? articles : bookmarks).staysOnDevice) showSnackBar({ text: webReaderStrings.savedHere });
    else showToast(strings.Saved);
    // Runs last, and only after a successful write, when the screen has already been told to
    // close.
    savedSuccess?.();
  };
}
