/*
 * Turns requests on the event bus into callbacks for the player. Each method returns at once, and
 * the outcome arrives later through `onSucceeded` or, converted by `toFailure`, through
 * `onFailed`.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { ShortCutGroup } from "../records/ShortCutGroup";

export interface PlayDataCallbacks<Data> {
  onSucceeded(data: Data): void;
  onFailed(failure: Failure): void;
}

/** How the player gets what it plays. */
export class LessonDetailDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /**
   * The methods are arrow properties, so they keep their `this` when they are handed on as plain
   * functions.
   */
  readonly fetchLessonToPlayGame = (
    id: string | number,
    callbacks: PlayDataCallbacks<LessonPlayData>,
    path: string,
  ): void => {
    // Both handlers go to the same `then`: an error thrown inside `onSucceeded` is therefore not
    // reported to `onFailed` as if the fetch had failed.
    this.eventBus.request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, { id, path }).then(
      ({ data }) => callbacks.onSucceeded(data),
      (caught) => callbacks.onFailed(toFailure(caught)),
    );
  };

  /** Answers whatever lies at the path, and "" when there is nothing. */
  readonly fetchContentPagePlayGame = (path: string, callbacks: PlayDataCallbacks<unknown>): void => {
    this.eventBus.request(ActionType.GET_PATCH__TO_PLAY_GAME_FETCH, { path }).then(
      ({ data }) => callbacks.onSucceeded(data),
      (caught) => callbacks.onFailed(toFailure(caught)),
    );
  };

  /**
   * Hands on the whole answer, though its type promises the questions alone.
   */
  readonly fetchTakeShortCutToPlayGame = (
    id: string | number,
    indexGroup: number,
    callbacks: PlayDataCallbacks<Pick<ShortCutGroup, "questions">>,
  ): void => {
    this.eventBus.request(ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH, { id, indexGroup }).then(
      ({ data }) => callbacks.onSucceeded(data),
      (caught) => callbacks.onFailed(toFailure(caught)),
    );
  };
}
