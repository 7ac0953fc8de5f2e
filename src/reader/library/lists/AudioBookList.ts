/*
 * Lists the learner's recordings in three groups and plays, re-records or deletes them. Loading
 * fills books, and the entries are derived from books and playingId, so a row's note changes as
 * playing starts and stops. One recording plays at a time: play and close share an abort
 * controller, and starting another first stops the one before. A failed load is only reported,
 * while failures of what the learner asked for are shown.
 */
import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { fetchClip } from "@/games/clips/cut/fetchClip";
import { sound } from "@/platform/sound";
import { convertVocabularyToCutClip } from "@/state/video/convertVocabularyToCutClip";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { AudioBookRow } from "@/video/progress/ClipProgressSaga";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import { findVideos } from "./findVideos";
import type { LibraryEntry, LibraryList } from "./LibraryList";

/**
 * Also the place of the role plays' heading in items.
 */
const ROLE_PLAYS = 1;
/** The role play of a whole video has no clip to name it. */
const getKey = ({ videoId, id }: AudioBookRow) => id || `video_${videoId}`;
/**
 * The group is both the sort order and the index of the heading: "ql_7" gives 0, "chat_1" gives 2,
 * and any other id, even an empty one, gives 1.
 */
const getGroup = (id: string) => (id.startsWith("ql_") ? 0 : id.startsWith("chat_") ? 2 : ROLE_PLAYS);

/** What the learner recorded in role plays, lessons and chats. Opening one plays it. */
export class AudioBookList implements LibraryList {
  /**
   * Held by reference: a change must put a new array here, as load and delete do, since a change
   * inside the array would go unnoticed. Null means not loaded yet.
   */
  @observableRef private accessor books: readonly AudioBookRow[] | null = null;
  @observable private accessor playingId = "";
  /**
   * The first controller belongs to no playback; it lets close abort without asking whether
   * anything plays.
   */
  private playing = new AbortController();
  private readonly dialogDelegate: DialogDelegate;

  constructor(private readonly screen: ShelfScreen) {
    const styles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;
    this.dialogDelegate = screen.screenFactory.createDialogDelegate(styles);
    // A recording saved while this list exists has to show up, so the screen is told and can load
    // the list again.
    screen.eventBus.subscribe(
      on(ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_SUCCEEDED, () => screen.onChanged({ isNew: true })),
    );
  }

  get items(): readonly LibraryEntry[] | null {
    const { courses, rolePlays, chats } = libraryListStrings;
    // The order must match the numbers from getGroup.
    const headings = [courses, rolePlays, chats];
    // Sorts a copy, so books stays as it was delivered. The sort is stable, which keeps the
    // delivered order within a group and puts equal headings side by side.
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
    // Aborting comes first, so the loop in play sees its signal aborted and starts no further
    // line.
    this.playing.abort();
    runInAction(() => {
      this.playingId = "";
    });
  };

  private toEntry(book: AudioBookRow): LibraryEntry {
    const { categoryName, categoryImage, pathAudioArr = [] } = book;
    // The clip's id, or one made from the video: an empty id with the video "film" gives
    // "video_film". The same key marks the playing row and finds the one to delete.
    const id = getKey(book);
    return {
      key: id,
      title: categoryName ?? "",
      note:
        id === this.playingId
          ? libraryListStrings.playing
          : formatString(libraryListStrings.lines, pathAudioArr.length),
      image: categoryImage || Images.RECORDING,
      // The same press starts and stops: the row that plays is closed, any other is played.
      open: () => (id === this.playingId ? this.close() : void this.play(book)),
      edit:
        getGroup(id) === ROLE_PLAYS
          ? { text: libraryListStrings.recordAgain, run: () => void this.goToModifyAudioBook(book) }
          : undefined,
      remove: { question: libraryListStrings.deleteRecording, run: () => this.delete(book) },
    };
  }

  private async goToModifyAudioBook(book: AudioBookRow): Promise<void> {
    const { videoId, id, categoryName: title = "", categoryImage: image = "" } = book;
    const { eventBus, navigatorDelegate, props } = this.screen;
    // Stops the playback before the game opens, so that the old recording doesn't run into the new
    // one.
    this.close();
    try {
      // A role play with an id was made from a clip, which is fetched to get its cut. Without an
      // id the whole video is used and there is no cut.
      const term = id
        ? (await eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id })).vocabulary
        : undefined;
      // The request worked but brought no clip, so the learner is told and the game isn't opened.
      if (id && !term) {
        showSnackBar({ text: libraryListStrings.clipIsGone });
        return;
      }
      const cut = term && convertVocabularyToCutClip(term);
      const clip = await fetchClip(eventBus, props.rootStore, { videoId, title, image }, cut);
      navigatorDelegate.push(ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN, {
        ...clip,
        startGame() {},
        isModify: true,
      });
    } catch (caught) {
      this.dialogDelegate.showFailedDialog(toFailure(caught));
    }
  }

  /** Chats also hold messages that nobody recorded. */
  private async play(book: AudioBookRow): Promise<void> {
    const { pathAudioArr = [] } = book;
    this.close();
    this.playing = new AbortController();
    // This run keeps its own signal. A later play replaces the controller in the field, and by
    // reading the field this loop would take the new run's signal for its own.
    const { signal } = this.playing;
    runInAction(() => {
      this.playingId = getKey(book);
    });
    try {
      // Lines play one after another, and those without a path are passed over. The signal is
      // checked before each line, so a stop also ends the rest.
      for (const { path } of pathAudioArr)
        if (path && !signal.aborted) await sound.play(link(path), { signal });
    } catch {
      // A rejection after a stop is expected and stays silent; only a real failure is told.
      if (!signal.aborted) showSnackBar({ text: libraryListStrings.cantPlay });
    }
    // Resets the row at the natural end or after a failure. If the run was stopped, another
    // recording may be playing by now, and closing would end that one.
    if (!signal.aborted) this.close();
  }

  private delete(book: AudioBookRow): void {
    const { id, videoId } = book;
    // Stops the recording if it is the one playing, before its deletion is requested.
    if (getKey(book) === this.playingId) this.close();
    // The row goes only once the deletion has succeeded; a failure leaves it in place and shows a
    // dialog. Both ids are sent, and rows are compared by key and not by video, so another clip of
    // the same video stays.
    this.screen.eventBus
      .request(ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH, { id: videoId, cutClipId: id })
      .then(
        () =>
          runInAction(() => {
            this.books = this.books?.filter((other) => getKey(other) !== getKey(book)) ?? null;
          }),
        (caught) => this.dialogDelegate.showFailedDialog(toFailure(caught)),
      );
  }
}
