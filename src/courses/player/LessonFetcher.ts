import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { EventBus } from "@/core/events/EventBus";
import { scenes } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import { addContentPages } from "../info/addContentPages";
import { fetchSharedContexts } from "../info/fetchSharedContexts";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import type { CourseContext } from "../records/CourseContext";
import type { CourseQuestion } from "../records/CourseQuestion";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { CourseGameParams } from "./CourseGameParams";
import { flashCardMap } from "./kinds/flashCardMap";
import type { CourseChoice } from "./multi/CourseChoice";
import { playerStrings } from "./playerStrings";

const removeNonChar = (text: string | undefined): string =>
  (text ?? "").normalize("NFC").replace(/\s+/g, " ").trim();

/** The lesson with the words that it takes from its course, and with clean texts to compare answers with. */
export function formatLesson(
  lesson: LessonPlayData,
  contextsCommon: readonly CourseContext[] = [],
): LessonPlayData & { contexts: CourseContext[] } {
  const common = new Map(contextsCommon.map((context) => [String(context.id), context]));
  const ids = (lesson.context ?? "").split(",").map((id) => id.trim());
  const contexts = common.size > 0 ? ids.flatMap((id) => common.get(id) ?? []) : (lesson.contexts ?? []);
  return {
    ...lesson,
    contexts: contexts.map((context) => ({ ...context, wordP: removeNonChar(context.wordP) })),
    questions: lesson.questions.map((question) => ({ ...question, wordP: removeNonChar(question.wordP) })),
  };
}

/** The first lesson, before there is a learner. The app brings all of it along. */
const createDemoLesson = (): LessonPlayData => ({
  questions: LESSON_WORDS.map(({ word, sentence, choices }) => ({
    id: word,
    game: "multichoice",
    answerType: "image",
    instruction: playerStrings.tapPicture,
    wordP: word,
    context: sentence,
    answers: choices.map((text): CourseChoice => ({ text, drawing: scenes[text], isCorrect: text === word })),
  })),
});

export type Lesson = ReturnType<typeof formatLesson> & {
  /** The words of all lessons of its unit, where its video wants them and the course has them in one place. */
  unitContexts?: CourseContext[];
};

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
    if (params.isDemo) callbacks.onFetchSucceeded(formatLesson(createDemoLesson()));
    else if (params.isShortCut) this.startShortCut(params, callbacks);
    else
      this.lessonDetailDelegate.fetchLessonToPlayGame(
        params.idLesson ?? "",
        {
          onSucceeded: (lesson) => void handOver(() => this.complete(lesson, params), callbacks),
          onFailed: (failure) =>
            callbacks.onFetchFailed(
              // The code of a lesson without questions, whose usual text is one of the word book's.
              failure.errorCode === ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT
                ? { error: { message: playerStrings.nothingToPlay } }
                : failure,
            ),
        },
        params.path ?? params.lessonDataPlayGame?.path ?? "",
      );
  }

  private startShortCut(params: CourseGameParams, callbacks: Callbacks): void {
    const { courseId, indexGroup = 0, unitSet, group: opened } = params;
    // A test has no words of its own: it asks about those of the lessons.
    const contexts = [...(unitSet?.values() ?? [])].flatMap(({ lessonList }) =>
      lessonList.flatMap((lesson) => (lesson.contexts ?? []) as CourseContext[]),
    );
    const play = (questions: CourseQuestion[]) =>
      void handOver(() => formatLesson({ questions, contexts, isShortcut: true }), callbacks);
    this.lessonDetailDelegate.fetchTakeShortCutToPlayGame(courseId, indexGroup, {
      onSucceeded: ({ questions }) => play(questions),
      onFailed: () => {
        // The course's own content has the questions too, as they were when it was loaded.
        const known = (opened?.shortcuts ?? []) as CourseQuestion[];
        if (known.length > 0) play(known);
        else callbacks.onFetchFailed({ error: { message: playerStrings.testUnavailable } });
      },
    });
  }

  private async complete(fetched: LessonPlayData, { unitId }: CourseGameParams): Promise<Lesson> {
    const lesson = await addContentPages(fetched, this.lessonDetailDelegate);
    const { courseDetail, units, unitCourse } = this.courseStore;
    // Some courses keep the words of all their lessons in one place.
    const pathContext = lesson.context && courseDetail?.pathContext;
    const hasOwnWords = Boolean(lesson.contexts?.length);
    if (!pathContext || (hasOwnWords && !leadsToVideo(lesson))) return formatLesson(lesson);
    const contextsCommon = await fetchSharedContexts(this.eventBus, pathContext);
    const unit = units.find(({ _id }) => String(_id) === String(unitId)) ?? unitCourse;
    const context = unit?.lessonList.map((other) => other.context).join(",");
    return {
      ...formatLesson(lesson, hasOwnWords ? [] : contextsCommon),
      unitContexts: formatLesson({ questions: [], context }, contextsCommon).contexts,
    };
  }
}

/** Content that cannot be read must not leave the learner waiting. */
async function handOver(getLesson: () => Lesson | Promise<Lesson>, callbacks: Callbacks): Promise<void> {
  try {
    callbacks.onFetchSucceeded(await getLesson());
  } catch (caught) {
    reportFailure(caught, "The content of a lesson");
    callbacks.onFetchFailed({ error: { message: playerStrings.nothingToPlay } });
  }
}

const leadsToVideo = ({ questions }: LessonPlayData): boolean =>
  questions.some(
    ({ cards }) =>
      Array.isArray(cards) &&
      cards.some((card) => flashCardMap[card?.type] === GameAnswerType.FLASH_CARD_VIDEO_DETAIL),
  );
