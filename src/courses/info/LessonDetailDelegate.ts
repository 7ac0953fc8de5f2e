import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { getAnswerType } from "@/core/actions/getAnswerType";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { ShortCutGroup } from "../records/ShortCutGroup";

export interface PlayDataCallbacks<Data> {
  onSucceeded(data: Data): void;
  onFailed(failure: Failure): void;
}

/** How the player gets what it plays. */
export class LessonDetailDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly getLessonToPlayGame = (
    id: string | number,
    callbacks: PlayDataCallbacks<LessonPlayData>,
    path: string,
  ): void => this.request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, { id, path }, callbacks);

  readonly getTakeShortCutToPlayGame = (
    id: string | number,
    indexGroup: number,
    callbacks: PlayDataCallbacks<ShortCutGroup>,
  ): void =>
    this.request(ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH, { id, indexGroup }, callbacks);

  private request<Data>(type: ActionType, payload: object, callbacks: PlayDataCallbacks<Data>): void {
    const { onSucceeded, onFailed } = callbacks;
    this.eventBus.pubsub(
      createAction(type, payload),
      group(
        once(getAnswerType(type, "SUCCEEDED")!, ({ data }: { data: Data }) => onSucceeded(data)),
        once(getAnswerType(type, "FAILED")!, onFailed),
      ),
    );
  }
}
