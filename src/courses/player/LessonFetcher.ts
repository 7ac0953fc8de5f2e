import { ActionType } from "@/core/actions/ActionType";
import { RequestError } from "@/core/actions/RequestError";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import { scenes } from "@/core/theme/Images";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { addContentPages } from "../info/addContentPages";
import { fetchSharedContexts } from "../info/fetchSharedContexts";
import type { CourseContext } from "../records/CourseContext";
import type { CourseQuestion } from "../records/CourseQuestion";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { CourseGameParams } from "./CourseGameParams";
import { flashCardMap } from "./cards/createCards";
import type { CourseChoice } from "./multi/createCourseMultiModel";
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

/** Gets what the player is to play: a lesson, or the test of a group. */
export class LessonFetcher {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">) {}

  async startLesson(params: CourseGameParams): Promise<Lesson> {
    if (params.isDemo) return formatLesson(createDemoLesson());
    if (params.isShortCut) return this.startShortCut(params);
    const { idLesson: id = "", path = params.lessonDataPlayGame?.path ?? "" } = params;
    const { data } = await this.screen.eventBus
      .request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, { id, path })
      .catch((caught) => {
        // The code of a lesson without questions, whose usual text is one of the word book's.
        const isEmpty = toFailure(caught).errorCode === ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT;
        throw isEmpty ? new RequestError({ error: { message: playerStrings.nothingToPlay } }) : caught;
      });
    return this.complete(data, params);
  }

  private async startShortCut(params: CourseGameParams): Promise<Lesson> {
    const { courseId: id, indexGroup = 0, unitSet, group } = params;
    // A test has no words of its own: it asks about those of the lessons.
    const contexts = [...(unitSet?.values() ?? [])].flatMap(({ lessonList }) =>
      lessonList.flatMap((lesson) => (lesson.contexts ?? []) as CourseContext[]),
    );
    const { data } = await this.screen.eventBus
      .request(ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH, { id, indexGroup })
      .catch(() => {
        // The course's own content has the questions too, as they were when it was loaded.
        const questions = (group?.shortcuts ?? []) as CourseQuestion[];
        if (questions.length > 0) return { data: { questions } };
        throw new RequestError({ error: { message: playerStrings.testUnavailable } });
      });
    return formatLesson({ questions: data.questions, contexts, isShortcut: true });
  }

  private async complete(fetched: LessonPlayData, { unitId }: CourseGameParams): Promise<Lesson> {
    const { eventBus, rootStore } = this.screen;
    const lesson = await addContentPages(fetched, eventBus);
    const { courseDetail, units, unitCourse } = rootStore.courseStore;
    // Some courses keep the words of all their lessons in one place.
    const pathContext = lesson.context && courseDetail?.pathContext;
    const hasOwnWords = Boolean(lesson.contexts?.length);
    if (!pathContext || (hasOwnWords && !leadsToVideo(lesson))) return formatLesson(lesson);
    const contextsCommon = await fetchSharedContexts(eventBus, pathContext);
    const unit = units.find(({ _id }) => String(_id) === String(unitId)) ?? unitCourse;
    const context = unit?.lessonList.map((other) => other.context).join(",");
    return {
      ...formatLesson(lesson, hasOwnWords ? [] : contextsCommon),
      unitContexts: formatLesson({ questions: [], context }, contextsCommon).contexts,
    };
  }
}

const leadsToVideo = ({ questions }: LessonPlayData): boolean =>
  questions.some(
    ({ cards }) =>
      Array.isArray(cards) &&
      cards.some((card) => flashCardMap[card?.type] === GameAnswerType.FLASH_CARD_VIDEO_DETAIL),
  );
