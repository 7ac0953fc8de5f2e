/*
 * Keeps the state of a search in the shared model, where the screens read it. `searchWord` fills
 * the result list, `openResult` marks one entry and turns to its page, and the steps forward and
 * back are calls of `openResult` with a neighbouring index.
 */
import { runInAction } from "mobx";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import type { ReadAloudDelegate } from "../speaking/ReadAloudDelegate";
import { searchText } from "./searchText";

/** Finds words in the text, and leads from one place to the next. */
export class ReaderSearchDelegate {
  constructor(
    private readonly model: ObservableClipboardReaderScreen,
    private readonly pagesDelegate: ReaderPagesDelegate,
    private readonly readAloudDelegate: Pick<ReadAloudDelegate, "stopAudio">,
  ) {}

  readonly goToSearch = (): void => {
    this.readAloudDelegate.stopAudio();
    runInAction(() => {
      this.model.isSearch = true;
      this.model.showSearchScreen = true;
    });
  };

  readonly searchWord = (text: string): void => {
    runInAction(() => {
      this.model.textSearch = text;
      // The search runs over the whole text at once. It marks nothing yet: that waits until a
      // result is opened.
      this.model.searchResult = searchText(this.model.layout, text);
      this.model.indexSearch = 0;
      this.model.showSearchScreen = true;
    });
  };

  /** Shows the place in the text. */
  readonly openResult = (index: number): void => {
    // An index outside the list, such as -1 before the first result, changes nothing, so stepping
    // stops at both ends instead of wrapping round.
    const result = this.model.searchResult[index];
    if (!result) return;
    runInAction(() => {
      this.model.indexSearch = index;
      this.model.showSearchScreen = false;
      this.model.selection = result.range;
    });
    this.pagesDelegate.showOffset(result.range.start);
  };

  readonly goToPrevSearchIndex = (): void => this.openResult(this.model.indexSearch - 1);
  readonly goToNextSearchIndex = (): void => this.openResult(this.model.indexSearch + 1);

  /**
   * The found word loses its mark as well, but the page stays where it is.
   */
  readonly cancelSearchFromHeader = (): void => {
    runInAction(() => {
      this.model.isSearch = false;
      this.model.showSearchScreen = false;
      this.model.textSearch = "";
      this.model.searchResult = [];
      this.model.selection = null;
    });
  };
}
