/*
 * Keeps track of which lists hold one video, and changes that on a tap. Every change runs through
 * `change`, which locks the list by its id, runs the save and records a failure for the view. A
 * new list is made under a lock of its own and then toggled like any other, which puts the video
 * in. After each successful save the list is loaded again, and the next tap decides by these
 * contents. Closing tells which list got the video last.
 */
import { action, observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { AddPlayListDelegate } from "../../browsing/lists/AddPlayListDelegate";
import { createVideoTerm, toVideoFields } from "../../catalogue/toVideoFields";
import { PlayListDelegate } from "../PlayListDelegate";
import { playListStrings } from "../playListStrings";

interface PlayListAddParams {
  video: ObservableVideoSet;
  /** Shows the list into which the video was put last. */
  goToPlayList?(setId: string, name: string): void;
}

/**
 * Adds this screen's parameters to the shared interface, so that they are typed by its name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PLAY_LIST_ADD_SCREEN]: PlayListAddParams;
  }
}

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
  /**
   * Public because the view reads the lists and their videos from it.
   */
  readonly playListDelegate: PlayListDelegate;
  private readonly addPlayListDelegate: AddPlayListDelegate;
  /**
   * Needs no observable: only `close` reads it.
   */
  private lastList: { setId: string; name: string } | undefined;

  constructor(private readonly screen: OpenScreen<PlayListAddParams, ObservablePlayListAddScreen>) {
    const { eventBus, rootStore } = screen;
    const { setStore, userStore } = rootStore;
    this.playListDelegate = new PlayListDelegate(eventBus, setStore);
    this.addPlayListDelegate = new AddPlayListDelegate(eventBus, setStore, userStore);
  }

  readonly loadAllPlayList = (): void => {
    this.playListDelegate.loadVideosForPlayLists();
    const { favorite } = this.screen.rootStore.setStore;
    // The favorite list is loaded on its own, beside the playlists, and may not exist yet.
    if (favorite) void this.playListDelegate.loadVideosForPlayList(favorite.setId);
  };

  /**
   * False also for a list that does not exist or is not loaded.
   */
  has(setId: string | undefined): boolean {
    const videos = setId === undefined ? undefined : this.playListDelegate.getVideos(setId);
    return videos?.has(this.screen.passedProps.video.videoId) ?? false;
  }

  /**
   * A missing id falls back to the key under which every new list is made, so the favorite row is
   * locked while any list is being made and there is no favorite.
   */
  isSaving(setId = NEW_LIST): boolean {
    return this.screen.observableScreen.saving.has(setId);
  }

  /** The list of kept videos is made when it is first needed. */
  readonly toggleFavorite = (): void => {
    const { favorite } = this.screen.rootStore.setStore;
    const name = strings.VideoMyList;
    if (favorite) this.toggle(favorite.setId, name);
    else void this.makeList(name, () => this.addPlayListDelegate.createFavoriteAdd());
  };

  readonly toggle = (setId: string, name: string): void =>
    void this.change(setId, async () => {
      // The term is needed, not just a yes or no: its `vocabularyId` is what `takeOut` sends.
      const term = this.playListDelegate.getVideos(setId)?.get(this.screen.passedProps.video.videoId);
      if (term) {
        // Taking the video out of any list clears this, so closing then says nothing unless the
        // video is put in somewhere afterwards.
        this.lastList = undefined;
        await this.takeOut(term.vocabularyId, setId);
      } else {
        // A failed request skips the next step and the loading, so `close` never names a list that
        // did not get the video.
        await this.putIn(setId);
        this.lastList = { setId, name };
      }
      // Awaited while the list is still locked. Otherwise a quick second tap would find the old
      // contents and put the video in again instead of taking it out.
      await this.playListDelegate.loadVideosForPlayList(setId);
    });

  readonly startNaming = (): void => this.setName("");

  readonly setName = action((name: string): void => {
    this.screen.observableScreen.namePlayList = name;
  });

  readonly create = (): void => {
    const { observableScreen } = this.screen;
    // A name of blanks becomes an empty string and ends here, as does null.
    const name = observableScreen.namePlayList?.trim();
    if (!name) return;
    void this.makeList(name, async () => {
      const setId = await this.addPlayListDelegate.saveAdd(name);
      // Runs only once the list is saved; after a failure the typed name stays in its field.
      runInAction(() => {
        observableScreen.namePlayList = null;
      });
      return setId;
    });
  };

  readonly close = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    const { lastList } = this;
    const { goToPlayList } = passedProps;
    navigatorDelegate.dismissLightBox();
    // Without a list that got the video, the sheet closes without a message.
    if (!lastList) return;
    const { setId, name } = lastList;
    showSnackBar({
      text: formatString(playListStrings.savedTo, name),
      ...(goToPlayList && { actionText: playListStrings.open, onAction: () => goToPlayList(setId, name) }),
    });
  };

  /** Whoever makes a list here wants the video in it. */
  private async makeList(name: string, make: () => Promise<string>): Promise<void> {
    // Stays undefined if making the list fails, or if `change` turns the call away because another
    // one is being made; then nothing is toggled.
    let setId: string | undefined;
    await this.change(NEW_LIST, async () => {
      setId = await make();
    });
    // A list just made has no loaded videos, so `toggle` takes the way that puts the video in.
    if (setId !== undefined) this.toggle(setId, name);
  }

  private async putIn(setId: string): Promise<void> {
    const { eventBus, passedProps, rootStore } = this.screen;
    await eventBus.request(ActionType.VIDEO__ADD, {
      vocabulary: createVideoTerm(toVideoFields(passedProps.video), setId),
      setId,
      checkDuplicate: true,
      isAddPlayList: setId !== rootStore.setStore.favorite?.setId,
    });
  }

  private async takeOut(vocabularyId: string, setId: string): Promise<void> {
    // The term is marked as deleted, not erased.
    const vocabulary = { vocabularyId, vocabularyStatus: VocabularyStatus.DELETED };
    await this.screen.eventBus.request(ActionType.VIDEO__EDIT, { vocabulary, setId });
  }

  /** A second tap on a list waits for nothing: the first one is still being saved. */
  private async change(setId: string, save: () => Promise<void>): Promise<void> {
    const { observableScreen } = this.screen;
    const { saving } = observableScreen;
    if (saving.has(setId)) return;
    // The lock is set before `save` starts, and the message of an earlier failure goes with it.
    runInAction(() => {
      saving.add(setId);
      observableScreen.hasFailed = false;
    });
    // A rejection becomes a plain true here, so the lock below is always released and callers get
    // no error to handle.
    const hasFailed = await save().then(
      () => false,
      () => true,
    );
    runInAction(() => {
      saving.delete(setId);
      // Several lists can be saved at once. If one fails and another then succeeds, a plain
      // assignment would wipe out the failure; this way true stays until the next change starts.
      observableScreen.hasFailed ||= hasFailed;
    });
  }
}
