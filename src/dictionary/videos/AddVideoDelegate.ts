/*
 * Turns calls about videos into requests on the event bus and reports their course through
 * callbacks. Both methods return at once; progress, success or failure arrive later, and what was
 * caught goes through `toFailure` first.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { FieldRecord } from "@/state/terms/toFieldValues";
import { VideoConverter } from "@/state/terms/VideoConverter";

/**
 * `onAddSucceeded` is passed on as a bare function, so it must not rely on `this`.
 */
interface AddVideoCallbacks {
  onAdding?(): void;
  onAddSucceeded(answer: PayloadOf<ActionType.VIDEO__ADD_SUCCEEDED>): void;
  onAddFailed?(failure: Failure): void;
}

interface AddVideoOptions {
  /** Where the learner left off, in seconds. */
  startTime?: number;
  courseId?: string;
  isAddPlayList?: boolean;
}

interface StatusCallbacks {
  onEditing?(): void;
  onSucceeded(answer: PayloadOf<ActionType.VIDEO__EDIT_SUCCEEDED>): void;
  onFailed?(failure: Failure): void;
}

/** Keeps videos in play lists and among the favourites, and takes them out again. */
export class AddVideoDelegate {
  private readonly videoConverter = new VideoConverter();

  constructor(private readonly eventBus: EventBus) {}

  addVideo(
    video: FieldRecord & { videoId: string },
    setId: string,
    checkDuplicate: boolean,
    callbacks: AddVideoCallbacks,
    { startTime = 0, courseId, isAddPlayList }: AddVideoOptions = {},
  ): void {
    // The same video in the same list is the same term, also when two devices add it.
    const id = `${setId}_${video.videoId}`;
    // The options come after the fields of the video and win over them: without a `startTime`
    // option the converter gets 0, even if the video names another. The set "s1" and the video
    // "v9" give the id "s1_v9".
    const vocabulary = this.videoConverter.convert({ ...video, startTime, courseId }, id);
    // Both handlers sit in one `then`, so an error thrown by `onAddSucceeded` does not reach
    // `onAddFailed` and an added video is not reported as failed.
    this.eventBus
      .request(
        ActionType.VIDEO__ADD,
        { vocabulary, setId, checkDuplicate, isAddPlayList },
        { onProgress: () => callbacks.onAdding?.() },
      )
      .then(callbacks.onAddSucceeded, (caught) => callbacks.onAddFailed?.(toFailure(caught)));
  }

  updateStatusVideo(
    vocabularyId: string,
    vocabularyStatus: VocabularyStatus,
    setId: string,
    callbacks: StatusCallbacks,
  ): void {
    // Carries the id and the status alone, so the request names no other field of the video.
    const vocabulary = { vocabularyId, vocabularyStatus };
    this.eventBus
      .request(ActionType.VIDEO__EDIT, { vocabulary, setId }, { onProgress: () => callbacks.onEditing?.() })
      .then(callbacks.onSucceeded, (caught) => callbacks.onFailed?.(toFailure(caught)));
  }
}
