import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { VideoGameProgress } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { ClipEntries } from "./GameEntry";

interface FetchCallbacks {
  onGetting?(): void;
  onSuccess?(answer: VideoGameProgress): void;
  onFail?(failure: Failure): void;
}

/** Saves and loads how far the learner is with the games of a clip. */
export class VideoGameProgressDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** `progress` is that of all games of the clip. What the server does not get now is sent later. */
  readonly saveVideoGameProgress = (
    videoId: string,
    cutClipId: string | undefined,
    progress: ClipEntries,
    callbacks: Partial<SaveCallbacks> = {},
  ): void => {
    this.eventBus
      .request(
        ActionType.VIDEO_GAME__PROGRESS_SAVE,
        { videoId, cutClipId, progress },
        { onProgress: () => callbacks.onSaving?.() },
      )
      .then(
        () => callbacks.onSaveSucceeded?.(),
        (caught) => callbacks.onSaveFailed?.(toFailure(caught)),
      );
  };

  /** The set store takes the answer as well; after a failure, what this device knows. */
  readonly fetchVideoGameProgress = (
    videoId: string,
    cutClipId: string | undefined,
    callbacks: FetchCallbacks = {},
  ): void => {
    this.eventBus
      .request(
        ActionType.VIDEO_GAME__PROGRESS_FETCH,
        { videoId, cutClipId },
        { onProgress: () => callbacks.onGetting?.() },
      )
      .then(callbacks.onSuccess, (caught) => callbacks.onFail?.(toFailure(caught)));
  };
}
