import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";

/** A video collection as the server describes it in short. */
export type CourseMiniDetail = Readonly<Record<string, unknown>>;

interface Callbacks {
  onGetting?(): void;
  onSuccess(course: CourseMiniDetail): void;
  onFailed?(failure?: Failure): void;
}

/** For the whole run: what a collection is called and shows hardly changes. */
const cache = new Map<string, CourseMiniDetail>();

export class CourseDelegate {
  constructor(private readonly eventBus: EventBus) {}

  fetchCoursesDetail(id: string, { onGetting, onSuccess, onFailed }: Callbacks): void {
    const known = cache.get(id);
    if (known) {
      onSuccess(known);
      return;
    }
    this.eventBus
      .request(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH, { id }, { onProgress: () => onGetting?.() })
      .then(
        ({ data }) => {
          if (!data || data.error) return onFailed?.();
          cache.set(id, data);
          onSuccess(data);
        },
        (caught) => onFailed?.(toFailure(caught)),
      );
  }
}
