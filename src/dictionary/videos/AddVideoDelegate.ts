import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { FieldRecord } from "@/state/terms/toFieldValues";
import { VideoConverter } from "@/state/terms/VideoConverter";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface Answer {
  vocabulary: Pick<SavedTerm, "vocabularyId" | "vocabularyStatus">;
}

interface AddVideoCallbacks {
  onAdding?(): void;
  onAddSucceeded(answer: Answer): void;
  onAddFailed?(failure: Failure): void;
}

interface StatusCallbacks {
  onEditing?(): void;
  onSucceeded(answer: Answer): void;
  onFailed?(failure: Failure): void;
}

/** Keeps videos in play lists and among the favourites, and takes them out again. */
export class AddVideoDelegate {
  private readonly videoConverter = new VideoConverter();

  constructor(private readonly eventBus: EventBus) {}

  /** `startTime` is where the learner left off, in seconds. */
  addVideo(
    video: FieldRecord & { videoId: string },
    setId: string,
    checkDuplicate: boolean,
    callbacks: AddVideoCallbacks,
    startTime = 0,
    courseId?: string,
  ): void {
    // The same video in the same list is the same term, also when two devices add it.
    const id = `${setId}_${video.videoId}`;
    const vocabulary = this.videoConverter.convert({ ...video, startTime, courseId }, id);
    this.eventBus.pubsub(
      createAction(ActionType.VIDEO__ADD, { vocabulary, setId, checkDuplicate }),
      group(
        on(ActionType.VIDEO__ADDING, () => callbacks.onAdding?.()),
        once(ActionType.VIDEO__ADD_SUCCEEDED, callbacks.onAddSucceeded),
        once(ActionType.VIDEO__ADD_FAILED, (failure: Failure) => callbacks.onAddFailed?.(failure)),
      ),
    );
  }

  updateStatusVideo(
    vocabularyId: string,
    vocabularyStatus: VocabularyStatus,
    setId: string,
    callbacks: StatusCallbacks,
  ): void {
    this.eventBus.pubsub(
      createAction(ActionType.VIDEO__EDIT, { vocabulary: { vocabularyId, vocabularyStatus }, setId }),
      group(
        on(ActionType.VIDEO__EDITING, () => callbacks.onEditing?.()),
        once(ActionType.VIDEO__EDIT_SUCCEEDED, callbacks.onSucceeded),
        once(ActionType.VIDEO__EDIT_FAILED, (failure: Failure) => callbacks.onFailed?.(failure)),
      ),
    );
  }
}
