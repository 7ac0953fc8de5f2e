import { action, observable, runInAction } from "mobx";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { AddPlayListDelegate } from "../../browsing/lists/AddPlayListDelegate";
import { toVideoFields } from "../../catalogue/toVideoFields";
import type { PlayListDelegate } from "../PlayListDelegate";
import { playListStrings } from "../playListStrings";
import type { PlayListAddParams } from "./PlayListAddParams";

export class ObservablePlayListAddScreen extends ObservableScreen {
  /** Null while no playlist is being made. */
  @observable accessor namePlayList: string | null = null;
  /** The lists that are being changed. */
  readonly saving = observable.set<string>();
  @observable accessor hasFailed = false;
}

/** Stands for the list of kept videos until there is one. */
const NEW_LIST = "new";

/** Puts one video into the learner's lists, and takes it out again. */
export class PlayListAddScreenDelegate {
  private lastList: { setId: string; name: string } | undefined;

  constructor(
    private readonly model: ObservablePlayListAddScreen,
    private readonly params: PlayListAddParams,
    private readonly setStore: Pick<ObservableSetStore, "favorite">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissLightBox">,
    private readonly addVideoDelegate: AddVideoDelegate,
    private readonly addPlayListDelegate: AddPlayListDelegate,
    readonly playListDelegate: PlayListDelegate,
  ) {}

  readonly loadAllPlayList = (): void => {
    this.playListDelegate.loadVideosForPlayLists();
    const { favorite } = this.setStore;
    if (favorite) this.playListDelegate.loadVideosForPlayList(favorite.setId);
  };

  has(setId: string | undefined): boolean {
    const videos = setId === undefined ? undefined : this.playListDelegate.getVideos(setId);
    return videos?.has(this.params.video.videoId) ?? false;
  }

  isSaving(setId = NEW_LIST): boolean {
    return this.model.saving.has(setId);
  }

  /** The list of kept videos is made when it is first needed. */
  readonly toggleFavorite = (): void => {
    const { favorite } = this.setStore;
    const name = strings.VideoMyList;
    if (favorite) this.toggle(favorite.setId, name);
    else
      this.change(NEW_LIST, (done) =>
        this.addPlayListDelegate.createFavoriteAdd({
          onSaveSucceeded: ({ setId }) => {
            done();
            this.toggle(setId, name);
          },
          onSaveFailed: () => done(true),
        }),
      );
  };

  readonly toggle = (setId: string, name: string): void => {
    const { video } = this.params;
    const term = this.playListDelegate.getVideos(setId)?.get(video.videoId);
    this.change(setId, (done) => {
      const finish = () => this.playListDelegate.loadVideosForPlayList(setId, done);
      const onFailed = () => done(true);
      if (term) {
        this.lastList = undefined;
        this.addVideoDelegate.updateStatusVideo(term.vocabularyId, VocabularyStatus.DELETED, setId, {
          onSucceeded: finish,
          onFailed,
        });
      } else {
        const onAddSucceeded = () => {
          this.lastList = { setId, name };
          finish();
        };
        this.addVideoDelegate.addVideo(
          toVideoFields(video),
          setId,
          true,
          { onAddSucceeded, onAddFailed: onFailed },
          { startTime: video.startTime, isAddPlayList: setId !== this.setStore.favorite?.setId },
        );
      }
    });
  };

  readonly startNaming = (): void => this.setName("");

  readonly setName = action((name: string): void => {
    this.model.namePlayList = name;
  });

  /** Whoever makes a playlist here wants the video in it. */
  readonly create = (): void => {
    const name = this.model.namePlayList?.trim();
    if (!name) return;
    this.change(NEW_LIST, (done) =>
      this.addPlayListDelegate.saveAdd(name, {
        onSaveSucceeded: ({ setId }) => {
          runInAction(() => {
            this.model.namePlayList = null;
          });
          done();
          this.toggle(setId, name);
        },
        onSaveFailed: () => done(true),
      }),
    );
  };

  readonly close = (): void => {
    const { lastList } = this;
    const { goToPlayList } = this.params;
    this.navigatorDelegate.dismissLightBox();
    if (!lastList) return;
    const { setId, name } = lastList;
    showSnackBar({
      text: formatString(playListStrings.savedTo, name),
      ...(goToPlayList && { actionText: playListStrings.open, onAction: () => goToPlayList(setId, name) }),
    });
  };

  /** A second tap on a list waits for nothing: the first one is still being saved. */
  private change(setId: string, run: (done: (hasFailed?: boolean) => void) => void): void {
    const { model } = this;
    if (model.saving.has(setId)) return;
    runInAction(() => {
      model.saving.add(setId);
      model.hasFailed = false;
    });
    run((hasFailed = false) =>
      runInAction(() => {
        model.saving.delete(setId);
        model.hasFailed ||= hasFailed;
      }),
    );
  }
}
