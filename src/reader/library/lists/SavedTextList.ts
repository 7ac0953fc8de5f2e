import { observableRef, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { formatDate } from "../formatDate";
import { libraryListStrings } from "../libraryListStrings";
import { SaveClipboardDelegate } from "../SaveClipboardDelegate";
import type { SavedText } from "../SavedText";
import { savedTextChanges } from "../savedTextChanges";
import type { LibraryEntry, LibraryList } from "./LibraryList";

export class SavedTextList implements LibraryList {
  @observableRef accessor items: readonly LibraryEntry[] | null = null;
  private readonly texts: SaveClipboardDelegate;

  constructor(private readonly screen: ShelfScreen) {
    const { setStore, userStore } = screen.props.rootStore;
    this.texts = new SaveClipboardDelegate(screen.eventBus, setStore, userStore);
    screen.observer.reaction(
      () => savedTextChanges.get(),
      () => screen.onChanged({ isNew: true }),
    );
  }

  readonly load = (): void => {
    this.texts.getAllSavedClipboard().then(
      (texts) =>
        runInAction(() => {
          this.items = texts.map(this.toEntry);
        }),
      (failure) => reportFailure(failure, "saved texts"),
    );
  };

  /** Opens the reader, which takes what was copied last or asks for a text. */
  readonly findFirst = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, {});

  private readonly showFailure = (failure: Failure): void =>
    this.screen.screenFactory
      .createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES)
      .showSaveFailedDialog(failure);

  private readonly toEntry = (saved: SavedText): LibraryEntry => {
    const { navigatorDelegate } = this.screen;
    return {
      key: saved.id,
      title: saved.title || (saved.text ?? ""),
      note: (saved.fromWeb && saved.webTitle) || formatDate(saved.createdAt),
      image: saved.image || Images.CLIP_BOARD,
      open: () => navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, { saved }),
      edit: {
        text: libraryListStrings.editText,
        run: () => navigatorDelegate.push(ScreenName.SAVE_CLIP_BOARD_SCREEN, { saved }),
      },
      remove: {
        question: strings.Delete_clip_board_confim,
        run: () => void this.texts.deleteSavedClipboard(saved.id, { onSaveFailed: this.showFailure }),
      },
    };
  };
}
