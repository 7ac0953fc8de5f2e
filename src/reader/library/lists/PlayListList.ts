import { computed } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { AddPlayListDelegate } from "@/video/browsing/lists/AddPlayListDelegate";
import { BookNameDelegate } from "@/wordbook/bank/menus/BookNameDelegate";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { formatDate } from "../formatDate";
import { libraryListStrings } from "../libraryListStrings";
import { findVideos } from "./findVideos";
import type { LibraryEntry, LibraryList } from "./LibraryList";

/** The learner's own lists of videos, each of which is a set. */
export class PlayListList implements LibraryList {
  private readonly dialogDelegate: DialogDelegate;
  private readonly nameDelegate: BookNameDelegate;

  constructor(private readonly screen: ShelfScreen) {
    const styles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;
    this.dialogDelegate = screen.screenFactory.createDialogDelegate(styles);
    this.nameDelegate = new BookNameDelegate(this.dialogDelegate, screen.themeStore);
  }

  @computed get items(): readonly LibraryEntry[] {
    return [...this.screen.props.rootStore.setStore.sets.values()]
      .filter(({ setType, setStatus }) => setType === SetType.PLAY_LIST && setStatus === SetStatus.ACTIVE)
      .sort((first, second) => getTime(second) - getTime(first))
      .map(this.toEntry);
  }

  /** They are there already, with the learner's other sets. */
  readonly load = (): void => {};

  readonly findFirst = (): void => findVideos(this.screen);

  readonly add = (): void =>
    this.nameDelegate.ask(strings.New_playlist, "", (name) =>
      new AddPlayListDelegate(this.screen.eventBus, this.screen.props.rootStore.userStore).saveAdd(name, {
        onSaveSucceeded: () => {},
        onSaveFailed: this.onFailed,
      }),
    );

  private readonly toEntry = ({ setId, setName, createdAt }: ObservableSet): LibraryEntry => ({
    key: setId,
    title: setName,
    note: createdAt && formatDate(createdAt),
    image: Images.PLAY_LIST,
    open: () =>
      this.screen.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, {
        playListId: setId,
        name: setName,
      }),
    edit: {
      text: libraryListStrings.rename,
      run: () =>
        this.nameDelegate.ask(strings.editPlayList, setName, (name) => this.edit({ setId, setName: name })),
    },
    remove: {
      question: strings.Delete_playlist_confim,
      run: () => this.edit({ setId, setStatus: SetStatus.DELETED }),
    },
  });

  private edit(set: { setId: string; setName?: string; setStatus?: SetStatus }): void {
    this.screen.eventBus
      .request(ActionType.SET__EDIT, { set })
      .catch((caught) => this.onFailed(toFailure(caught)));
  }

  private readonly onFailed = (failure: Failure): void => this.dialogDelegate.showSaveFailedDialog(failure);
}

const getTime = ({ createdAt }: ObservableSet) => createdAt?.getTime() ?? 0;
