/*
 * Shows the learner's playlists and lets them be created, renamed, opened and deleted. The entries
 * are computed from the sets held by the playlist delegate, so loading here fetches no lists, only
 * the videos inside them. Names are asked for by one delegate and changes are saved by another.
 * Saving errors from all three operations meet in a single handler that shows a dialog.
 */
import { computed } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { formatDateTime } from "@/core/strings/formatDate";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import { AddPlayListDelegate } from "@/video/browsing/lists/AddPlayListDelegate";
import { PlayListDelegate } from "@/video/playlists/PlayListDelegate";
import { findVideos } from "@/wordbook/library/findVideos";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry, LibraryList } from "./LibraryList";

/** The learner's own lists of videos, each of which is a set. */
export class PlayListList implements LibraryList {
  private readonly nameDelegate: BookNameDelegate;
  private readonly playListDelegate: PlayListDelegate;
  private readonly addPlayListDelegate: AddPlayListDelegate;

  constructor(private readonly screen: ShelfScreen) {
    this.nameDelegate = new BookNameDelegate(screen.dialogDelegate);
    const { setStore, userStore } = screen.rootStore;
    this.playListDelegate = new PlayListDelegate(screen.eventBus, setStore);
    this.addPlayListDelegate = new AddPlayListDelegate(screen.eventBus, setStore, userStore);
    // These events are about videos, not lists: adding or editing one can change the picture of a
    // list.
    const changes = [
      ActionType.VIDEO__ADD_SUCCEEDED,
      ActionType.VIDEO__EDIT_SUCCEEDED,
      ActionType.VIDEO__EDIT_MULTIPLE_SUCCEEDED,
    ];
    // Unlike the other lists here, this one calls onChanged without isNew.
    screen.eventBus.subscribe(on(changes, () => screen.onChanged()));
  }

  /**
   * Pictures are looked up inside this computed value too, so observable video data read on the
   * way counts among its dependencies.
   */
  @computed get items(): readonly LibraryEntry[] {
    return this.playListDelegate.playLists.map(this.toEntry);
  }

  /** The lists are there already, with the learner's other sets; their videos give the pictures. */
  readonly load = (): void => this.playListDelegate.loadVideosForPlayLists();

  readonly findFirst = (): void => findVideos(this.screen);

  readonly add = (): void =>
    this.nameDelegate.ask(strings.New_playlist, "", (name) => {
      // Success and failure are passed to the same then, so an error thrown while showing the
      // success dialog is not reported as a failed save.
      this.addPlayListDelegate.saveAdd(name).then(() => this.showCreated(name), this.onFailed);
    });

  private showCreated(name: string): void {
    this.screen.dialogDelegate.showSaveSucceededDialog(
      formatString(libraryListStrings.playListCreated, name),
    );
  }

  private getPicture(setId: string): string | undefined {
    // Before the videos of a list are loaded there may be no collection, and the empty array then
    // makes first undefined. An empty list ends the same way, and toEntry falls back to the
    // thumbnail.
    const [first] = this.playListDelegate.getVideos(setId)?.values() ?? [];
    return first && readVideoFacts(first.vocabularyText).image;
  }

  /**
   * A set without a creation time gets no formatted date. As an arrow field this can be passed to
   * map directly.
   */
  private readonly toEntry = ({ setId, setName, createdAt }: ObservableSet): LibraryEntry => ({
    key: setId,
    title: setName,
    note: createdAt && formatDateTime(createdAt),
    image: this.getPicture(setId) || Images.PLAY_LIST_THUMBNAIL,
    fallbackImage: Images.PLAY_LIST_THUMBNAIL,
    // The target screen gets the id and the name as they were when the entry was built; a rename
    // reaches it through a newly computed entry.
    open: () =>
      this.screen.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, {
        playListId: setId,
        name: setName,
      }),
    edit: {
      text: libraryListStrings.rename,
      // Passes the current name, where add passes an empty one. Success shows no dialog here,
      // unlike after creating a list.
      run: () =>
        this.nameDelegate.ask(strings.editPlayList, setName, (name) => {
          this.addPlayListDelegate.updateNamePlayList(setId, name).catch(this.onFailed);
        }),
    },
    remove: {
      question: strings.Delete_playlist_confirm,
      // Nothing is taken out of items by hand: they follow the delegate's playlists.
      run: () => void this.addPlayListDelegate.deletePlayList(setId).catch(this.onFailed),
    },
  });

  /**
   * An arrow field, because it is handed over as a bare callback and still needs the screen.
   */
  private readonly onFailed = (caught: unknown): void =>
    this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
}
