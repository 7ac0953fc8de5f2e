import type { Failure } from "@/core/actions/Failure";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { fetchSharedContexts } from "../info/fetchSharedContexts";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import type { CourseContext } from "../records/CourseContext";
import type { CourseQuestion } from "../records/CourseQuestion";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { CourseGameParams } from "./CourseGameParams";
import { fomartLesson } from "./list/fomartLesson";

type Lesson = ReturnType<typeof fomartLesson>;

interface Callbacks {
  onFetchSucceeded(lesson: Lesson): void;
  onFetchFailed(failure: Failure): void;
}

/** Gets what the player is to play: a lesson, or the test of a group. */
export class LessonFetcher {
  private readonly lessonDetailDelegate: LessonDetailDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly courseStore: ObservableCourseStore,
  ) {
    this.lessonDetailDelegate = new LessonDetailDelegate(eventBus);
  }

  startLesson(params: CourseGameParams, callbacks: Callbacks): void {
    if (params.isShortCut) this.startShortCut(params, callbacks);
    else
      this.lessonDetailDelegate.getLessonToPlayGame(
        params.idLession ?? "",
        {
          onSucceeded: (lesson) => this.addContexts(lesson, callbacks.onFetchSucceeded),
          onFailed: callbacks.onFetchFailed,
        },
        params.path ?? params.lessionDataPlayGame?.path ?? "",
      );
  }

  private startShortCut(params: CourseGameParams, { onFetchSucceeded, onFetchFailed }: Callbacks): void {
    const { courseId, indexGroup = 0, unitSet, group: opened } = params;
    // A test has no words of its own: it asks about those of the lessons.
    const contexts = [...(unitSet?.values() ?? [])].flatMap(({ lessonList }) =>
      lessonList.flatMap((lesson) => (lesson.contexts ?? []) as CourseContext[]),
    );
    const play = (questions: CourseQuestion[]) =>
      onFetchSucceeded(fomartLesson({ questions, contexts, isShortcut: true }));
    this.lessonDetailDelegate.getTakeShortCutToPlayGame(courseId, indexGroup, {
      onSucceeded: ({ questions }) => play(questions),
      onFailed: (failure) => {
        // The course's own content has the questions too, as they were when it was loaded.
        const known = (opened?.shortcuts ?? []) as CourseQuestion[];
        if (known.length > 0) play(known);
        else onFetchFailed(failure);
      },
    });
  }

  /** Some courses keep the words of all their lessons in one place. */
  private async addContexts(lesson: LessonPlayData, done: (lesson: Lesson) => void): Promise<void> {
    const { pathContext } = this.courseStore.courseDetail ?? {};
    if ((lesson.contexts?.length ?? 0) > 0 || !lesson.context || !pathContext) {
      done(fomartLesson(lesson));
      return;
    }
    done(fomartLesson(lesson, await fetchSharedContexts(this.eventBus, pathContext)));
  }
}
