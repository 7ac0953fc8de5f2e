/*
 * Lists the texts the learner saved from the clipboard or the web, and opens them in the reader,
 * edits or deletes them. Entries are built once per load and kept in a LoadedList. A shared change
 * signal tells the screen when saved texts have changed, so this class does not reload by itself
 * after an edit or a deletion. Deleting touches two stores, the saved text first and its reading
 * history second.
 */
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatDateTime } from "@/core/strings/formatDate";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { HistoryReaderDelegate } from "../HistoryReaderDelegate";
import { libraryListStrings } from "../libraryListStrings";
import { SaveClipboardDelegate, type SavedText, savedTextChanges } from "../SaveClipboardDelegate";
import type { LibraryEntry, LibraryList } from "./LibraryList";
import { LoadedList } from "./LoadedList";

export class SavedTextList implements LibraryList {
  /**
   * The field is initialized before the constructor body assigns texts. That works because the
   * function reads texts only when a load runs.
   */
  readonly loading = new LoadedList<LibraryEntry>("saved texts", async () =>
    (await this.texts.getAllSavedClipboard()).map(this.toEntry),
  );
  readonly load = this.loading.load;
  readonly isLocal = true;
  private readonly texts: SaveClipboardDelegate;
  private readonly history: HistoryReaderDelegate;

  constructor(private readonly screen: ShelfScreen) {
    this.texts = new SaveClipboardDelegate(screen);
    this.history = new HistoryReaderDelegate(screen);
    // Observes the signal through the screen's observer, and reacts to later changes of the value,
    // whichever screen caused them.
    screen.observer.reaction(
      () => savedTextChanges.get(),
      () => screen.onChanged({ isNew: true }),
    );
  }

  get items(): readonly LibraryEntry[] | null {
    return this.loading.items;
  }

  /** Opens the reader, which takes what was copied last or asks for a text. */
  readonly findFirst = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {});

  /**
   * A text's own title wins over that of its web page. With fromWeb set and the web title "News",
   * the note is "News"; without either of them it is the date of saving.
   */
  private readonly toEntry = (saved: SavedText): LibraryEntry => {
    const { navigatorDelegate } = this.screen;
    return {
      key: saved.id,
      title: saved.title || saved.webTitle || "",
      note: (saved.fromWeb && saved.webTitle) || formatDateTime(saved.createdAt),
      image: saved.image || Images.CLIP_BOARD,
      fallbackImage: Images.CLIP_BOARD,
      open: () => navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, { savedId: saved.id }),
      edit: {
        text: libraryListStrings.editText,
        run: () => navigatorDelegate.push(ScreenName.SAVE_CLIP_BOARD_SCREEN, { saved }),
      },
      remove: {
        question: strings.Delete_clip_board_confirm,
        run: () => void this.delete(saved.id),
      },
    };
  };

  private async delete(textId: string): Promise<void> {
    try {
      await this.texts.deleteSavedClipboard(textId);
    } catch (caught) {
      this.screen.dialogDelegate.showFailedDialog(toFailure(caught));
      // Leaving here keeps the history of a text that could not be deleted and is still there.
      return;
    }
    this.history.delete(textId);
  }
}
