/*
 * Carries out what the learner does with the list of playlists: opening pushes a screen, while
 * adding, renaming and deleting first ask in a dialog and then save. The work is split between a
 * delegate that reads playlists and their videos and one that changes them, both over the same set
 * store. Failed saves end in one shared handler, which shows a dialog.
 */
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import { AddPlayListDelegate } from "../../browsing/lists/AddPlayListDelegate";
import { PlayListDelegate } from "../PlayListDelegate";

/** Makes, opens, renames and deletes playlists. */
export class VideoPlayListScreenDelegate {
  /**
   * Public, because the screen reads the playlists from it and starts its loads.
   */
  readonly playListDelegate: PlayListDelegate;
  private readonly addPlayListDelegate: AddPlayListDelegate;
  private readonly nameDelegate: BookNameDelegate;

  constructor(private readonly screen: OpenScreen) {
    const { dialogDelegate, eventBus, rootStore } = screen;
    const { setStore, userStore } = rootStore;
    this.playListDelegate = new PlayListDelegate(eventBus, setStore);
    this.addPlayListDelegate = new AddPlayListDelegate(eventBus, setStore, userStore);
    this.nameDelegate = new BookNameDelegate(dialogDelegate);
  }

  readonly open = ({ setId, setName }: ObservableSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, {
      playListId: setId,
      name: setName,
    });

  /**
   * Starts from an empty name. Nothing is saved until the dialog hands a name back.
   */
  readonly add = (): void =>
    this.nameDelegate.ask(strings.New_playlist, "", (name) => {
      // The handler is the second argument of then, so it takes failures of the saving alone. A
      // failed load of the videos does not tell the learner that the new playlist was not saved.
      this.addPlayListDelegate
        .saveAdd(name)
        .then((setId) => this.playListDelegate.loadVideosForPlayList(setId), this.onFailed);
    });

  readonly showOptions = ({ setId, setName }: ObservableSet): void =>
    this.screen.navigatorDelegate.showActionMenu({
      testID: "PLAY_LIST_MENU",
      title: setName,
      items: [
        {
          testID: "RENAME_PLAY_LIST_BTN",
          text: strings.editPlayList,
          icon: "edit-2",
          // The dialog starts with the name as it was when the menu opened.
          onPress: () =>
            this.nameDelegate.ask(strings.editPlayList, setName, (name) => {
              this.addPlayListDelegate.updateNamePlayList(setId, name).catch(this.onFailed);
            }),
        },
        {
          testID: "DELETE_PLAY_LIST_BTN",
          text: strings.delete,
          icon: "trash-2",
          textColor: "red",
          // Asks once more before anything is deleted; renaming has its own dialog.
          onPress: () => this.confirmDelete(setId),
        },
      ],
    });

  private confirmDelete(setId: string): void {
    this.screen.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: strings.Delete_playlist_confirm,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => void this.addPlayListDelegate.deletePlayList(setId).catch(this.onFailed),
    });
  }

  /**
   * An arrow in a field, since it is passed on as a bare function and still needs this.
   */
  private readonly onFailed = (caught: unknown): void =>
    this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
}
