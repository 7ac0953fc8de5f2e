/*
 * Provides the shelf of the learner's saved texts. `load` fetches them and `show` turns them into
 * cards that open the reader, preceded by a card for pasting another text. A shared counter of
 * changes is watched, so that a text saved or deleted on another screen makes this one announce
 * new content. The shelf doesn't reload by itself; it relies on `load` being called.
 */
import { observableRef, runInAction } from "mobx";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { LibraryShelf, ShelfDelegate, ShelfItem, ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { textReaderStrings } from "../text/textReaderStrings";
import { SaveClipboardDelegate } from "./SaveClipboardDelegate";
import type { SavedText } from "./SavedText";
import { savedTextChanges } from "./savedTextChanges";

class SavedTextShelfDelegate implements ShelfDelegate {
  /**
   * Null means that nothing has been loaded yet, an empty list that there are no texts. The list
   * is replaced as a whole, so its reference is all that needs observing.
   */
  @observableRef accessor items: readonly ShelfItem[] | null = null;
  private readonly texts: SaveClipboardDelegate;

  constructor(private readonly screen: ShelfScreen) {
    const { setStore, userStore } = screen.props.rootStore;
    this.texts = new SaveClipboardDelegate(screen.eventBus, setStore, userStore);
    // The number itself doesn't matter, only that it differs from the last one.
    screen.observer.reaction(
      () => savedTextChanges.get(),
      () => screen.onChanged({ isNew: true }),
    );
  }

  readonly load = (): void => {
    // A failure is reported but not shown, and the items stay as they were, null if this was the
    // first load.
    this.texts.getAllSavedClipboard().then(this.show, (failure) => reportFailure(failure, "saved texts"));
  };

  /** Opens the reader, which takes what was copied last or asks for a text. */
  readonly findFirst = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, {});

  private readonly show = (texts: readonly SavedText[]): void => {
    const another = {
      key: "new",
      title: textReaderStrings.paste,
      image: Images.CLIP_BOARD,
      open: this.findFirst,
    };
    // A text without a title is shown by its own words, and one without a picture by the clipboard
    // image.
    const items = texts.map((saved) => ({
      key: saved.id,
      title: saved.title || (saved.text ?? ""),
      image: saved.image || Images.CLIP_BOARD,
      open: () => this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, { saved }),
    }));
    // This runs from a promise, outside any MobX action, so the change needs an action of its own.
    runInAction(() => {
      // The paste card only accompanies existing texts: three texts give four cards, none give an
      // empty list.
      this.items = items.length > 0 ? [another, ...items] : [];
    });
  };
}

/** The learner's own texts, on the Practice tab. */
export const savedTextShelf: LibraryShelf = {
  type: LibraryItemType.CLIP_BOARD,
  // Read on each call rather than stored, so the title follows the strings in use at that time.
  getTitle: () => strings.Clipboard,
  create: (screen) => new SavedTextShelfDelegate(screen),
};
