/*
 * Gets the short description of a video collection by id, from a map shared by the whole module or
 * else by an action on the event bus. A usable answer goes into the map before the caller hears of
 * it, so a later request for that id is answered synchronously and without onGeting. Failures are
 * not kept, so asking again sends a new request.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

/** A video collection as the server describes it in short. */
export type CourseMiniDetail = Readonly<Record<string, unknown>>;

interface Callbacks {
  onGeting?(): void;
  onSuccess(course: CourseMiniDetail): void;
  onFailed?(failure?: Failure): void;
}

/** For the whole run: what a collection is called and shows hardly changes. */
const cache = new Map<string, CourseMiniDetail>();

export class CourseDelegate {
  constructor(private readonly eventBus: EventBus) {}

  fetchCoursesDetail(id: string, { onGeting, onSuccess, onFailed }: Callbacks): void {
    const known = cache.get(id);
    if (known) {
      onSuccess(known);
      return;
    }
    this.eventBus.pubsub(
      createAction(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH, { id }),
      group(
        on(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCHING, () => onGeting?.()),
        once(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH_SUCCEEDED, ({ data }: { data?: CourseMiniDetail }) => {
          // Data that carries an error counts as a failure too, and must not get into the cache.
          if (!data || data.error) return onFailed?.();
          cache.set(id, data);
          onSuccess(data);
        }),
        once(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH_FAILED, (failure: Failure) => onFailed?.(failure)),
      ),
    );
  }
}
