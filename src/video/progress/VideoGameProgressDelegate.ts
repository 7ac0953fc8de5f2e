import type { Action } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { VideoGameProgress } from "@/state/set/ObservableSetStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { AudioBookItem } from "./ClipProgressApi";

interface SaveCallbacks {
  onSaving?(): void;
  onSaveSucceeded?(answer: VideoGameProgress): void;
  onSaveFailed?(failure: Failure): void;
}

interface FetchCallbacks {
  onGetting?(): void;
  onSuccess?(answer: VideoGameProgress): void;
  onFail?(failure: Failure): void;
}

/** Saves and loads how far the learner is with the games of a clip. */
export class VideoGameProgressDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** `progress` is that of all games of the clip. */
  readonly saveVideoGameProgress = (
    videoId: string,
    cutClipId: string | undefined,
    progress: VideoGameProgress["progress"],
    callbacks: SaveCallbacks = {},
  ): void =>
    this.ask(createAction(ActionType.VIDEO_GAME__PROGRESS_SAVE, { videoId, cutClipId, progress }), [
      [ActionType.VIDEO_GAME__PROGRESS_SAVING, callbacks.onSaving],
      [ActionType.VIDEO_GAME__PROGRESS_SAVE_SUCCEEDED, callbacks.onSaveSucceeded],
      [ActionType.VIDEO_GAME__PROGRESS_SAVE_FAILED, callbacks.onSaveFailed],
    ]);

  /** The set store takes the answer as well. */
  readonly getVideoGameProgress = (
    videoId: string,
    cutClipId: string | undefined,
    callbacks: FetchCallbacks = {},
  ): void =>
    this.ask(createAction(ActionType.VIDEO_GAME__PROGRESS_FETCH, { videoId, cutClipId }), [
      [ActionType.VIDEO_GAME__PROGRESS_FETCHING, callbacks.onGetting],
      [ActionType.VIDEO_GAME__PROGRESS_FETCH_SUCCEEDED, callbacks.onSuccess],
      [ActionType.VIDEO_GAME__PROGRESS_FETCH_FAILED, callbacks.onFail],
    ]);

  readonly saveAudioBookByUserId = (
    videoId: string,
    cutClipId: string | undefined,
    hasAudioBook: boolean,
    audioBookItem: AudioBookItem | undefined,
    callbacks: SaveCallbacks = {},
  ): void => {
    const payload = { videoId, cutClipId, hasAudioBook, audioBookItem };
    this.ask(createAction(ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE, payload), [
      [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVING, callbacks.onSaving],
      [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_SUCCEEDED, callbacks.onSaveSucceeded],
      [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_FAILED, callbacks.onSaveFailed],
    ]);
  };

  private ask(
    request: Action,
    [[progress, onProgress], [succeeded, onSucceeded], [failed, onFailed]]: [
      [ActionType, (() => void) | undefined],
      [ActionType, ((answer: VideoGameProgress) => void) | undefined],
      [ActionType, ((failure: Failure) => void) | undefined],
    ],
  ): void {
    this.eventBus.pubsub(
      request,
      group(
        on(progress, () => onProgress?.()),
        once<VideoGameProgress>(succeeded, (answer) => onSucceeded?.(answer)),
        once<Failure>(failed, (failure) => onFailed?.(failure)),
      ),
    );
  }
}
