import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { sound } from "@/platform/sound";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { AudioBookRow } from "@/video/progress/ClipProgressSaga";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import { findVideos } from "./findVideos";
import type { LibraryEntry, LibraryList } from "./LibraryList";

const getGroup = (id: string) => (id.startsWith("ql_") ? 0 : id.startsWith("chat_") ? 2 : 1);

/** What the learner recorded in role plays, lessons and chats. Opening one plays it. */
export class AudioBookList implements LibraryList {
  @observableRef private accessor books: readonly AudioBookRow[] | null = null;
  @observable private accessor playingId = "";
  private playing = new AbortController();
  private readonly dialogDelegate: DialogDelegate;

  constructor(private readonly screen: ShelfScreen) {
    const styles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;
    this.dialogDelegate = screen.screenFactory.createDialogDelegate(styles);
  }

  get items(): readonly LibraryEntry[] | null {
    const { courses, rolePlays, chats } = libraryListStrings;
    const headings = [courses, rolePlays, chats];
    return (
      this.books &&
      [...this.books]
        .sort((first, second) => getGroup(first.id) - getGroup(second.id))
        .map((book) => ({ ...this.toEntry(book), heading: headings[getGroup(book.id)] }))
    );
  }

  readonly load = (): void => {
    this.screen.eventBus
      .request(ActionType.AUDIO__BOOK_ALL_FETCH, null, { failed: ActionType.AUDIO__BOOK_ALL_FAILED })
      .then(
        ({ categoryList }) =>
          runInAction(() => {
            this.books = categoryList;
          }),
        (caught) => reportFailure(toFailure(caught).error, "audio books"),
      );
  };

  /** Role plays are played with videos. */
  readonly findFirst = (): void => findVideos(this.screen);

  readonly close = (): void => {
    this.playing.abort();
    runInAction(() => {
      this.playingId = "";
    });
  };

  private toEntry(book: AudioBookRow): LibraryEntry {
    const { id, categoryName, categoryImage, pathAudioArr = [] } = book;
    return {
      key: id,
      title: categoryName ?? "",
      note:
        id === this.playingId
          ? libraryListStrings.playing
          : formatString(libraryListStrings.lines, pathAudioArr.length),
      image: categoryImage || Images.RECORDING,
      open: () => (id === this.playingId ? this.close() : void this.play(book)),
      remove: { question: libraryListStrings.deleteRecording, run: () => this.delete(book) },
    };
  }

  /** Chats also hold messages that nobody recorded. */
  private async play({ id, pathAudioArr = [] }: AudioBookRow): Promise<void> {
    this.close();
    this.playing = new AbortController();
    const { signal } = this.playing;
    runInAction(() => {
      this.playingId = id;
    });
    try {
      for (const { path } of pathAudioArr)
        if (path && !signal.aborted) await sound.play(link(path), { signal });
    } catch {
      if (!signal.aborted) showSnackBar({ text: libraryListStrings.cantPlay });
    }
    if (!signal.aborted) this.close();
  }

  private delete({ id, videoId }: AudioBookRow): void {
    if (id === this.playingId) this.close();
    this.screen.eventBus
      .request(ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH, { id: videoId, cutClipId: id })
      .then(
        () =>
          runInAction(() => {
            this.books = this.books?.filter((book) => book.id !== id) ?? null;
          }),
        (caught) => this.dialogDelegate.showFailedDialog(toFailure(caught)),
      );
  }
}
