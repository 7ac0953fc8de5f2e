import type { Failure } from "@/core/actions/Failure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { AddPlayListDelegate } from "../../browsing/lists/AddPlayListDelegate";
import type { PlayListDelegate } from "../PlayListDelegate";

/** Makes, opens, renames and deletes playlists. */
export class VideoPlayListScreenDelegate {
  constructor(
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "push">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly menuDelegate: Pick<ActionMenuDelegate, "show">,
    private readonly nameDelegate: Pick<BookNameDelegate, "ask">,
    private readonly addPlayListDelegate: AddPlayListDelegate,
    readonly playListDelegate: PlayListDelegate,
  ) {}

  readonly open = ({ setId, setName }: ObservableSet): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { playListId: setId, name: setName });

  readonly add = (): void =>
    this.nameDelegate.ask(strings.New_playlist, "", (name) =>
      this.addPlayListDelegate.saveAdd(name, {
        onSaveSucceeded: ({ setId }) => this.playListDelegate.loadVideosForPlayList(setId),
        onSaveFailed: this.onFailed,
      }),
    );

  readonly showOptions = ({ setId, setName }: ObservableSet): void =>
    this.menuDelegate.show({
      testID: "PLAY_LIST_MENU",
      title: setName,
      items: [
        {
          testID: "RENAME_PLAY_LIST_BTN",
          text: strings.editPlayList,
          icon: "edit-2",
          onPress: () =>
            this.nameDelegate.ask(strings.editPlayList, setName, (name) =>
              this.addPlayListDelegate.updateNamePlayList(setId, name, { onFailed: this.onFailed }),
            ),
        },
        {
          testID: "DELETE_PLAY_LIST_BTN",
          text: strings.delete,
          icon: "trash-2",
          textColor: "red",
          onPress: () => this.confirmDelete(setId),
        },
      ],
    });

  private confirmDelete(setId: string): void {
    this.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: strings.Delete_playlist_confirm,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => this.addPlayListDelegate.deletePlayList(setId, { onFailed: this.onFailed }),
    });
  }

  private readonly onFailed = (failure: Failure): void => this.dialogDelegate.showSaveFailedDialog(failure);
}
