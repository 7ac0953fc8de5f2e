/*
 * Builds the helpers of a lesson player from its screen and connects them. Those that several
 * helpers need are made first and handed on, so that all of them work on the same instance; the
 * others are made within the returned object. The type of the tools is derived from that object,
 * so an entry added there is known to the users of the type at once.
 */
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { findSource } from "@/video/links/findSource";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";
import { LessonClipDelegate } from "./clips/LessonClipDelegate";
import { FinalExamDelegate } from "./FinalExamDelegate";
import { LessonExitDelegate } from "./LessonExitDelegate";
import { LessonResultDelegate } from "./LessonResultDelegate";
import { MilestoneDelegate } from "./MilestoneDelegate";
import type { PlayerScreen } from "./ObservableCourseGameScreen";
import { QuestionScorer } from "./QuestionScorer";
import { SkillResultDelegate } from "./SkillResultDelegate";

/** The demo is played before there is a word book. */
const DEMO_SET = { existingCurrentSet: { learningLanguageCode: "en" } };

/** What the lesson player works with, beside its screen. */
export type PlayerTools = ReturnType<typeof createPlayerTools>;

export function createPlayerTools(screen: PlayerScreen) {
  const { observableScreen, observer, passedProps, props, rootStore } = screen;
  // For the demo the speaker gets a fixed set whose learning language is English, in place of the
  // set store.
  const { isDemo, isFinalExam } = passedProps;
  // The results get this same scorer, so they read the points that were counted through the
  // returned one. A second scorer would split them.
  const scorer = new QuestionScorer(observableScreen);
  // Shared by the results, the exit and the final exam. It is not returned itself.
  const reviewDelegate = new CourseReviewDelegate(screen, observableScreen.observableCourseReview);
  const milestones = new MilestoneDelegate(screen);
  const learningTimerDelegate = createLearningTimer(screen, observableScreen.observableLearningTimer);
  // The winning sound is picked once, here: a final exam goes before a shortcut, and a shortcut
  // before a plain lesson. A later change of isTakeShortCut does not change it.
  return {
    speaker: new GameSpeaker(new SpeakDelegate(rootStore), isDemo ? DEMO_SET : rootStore.setStore),
    clips: new LessonClipDelegate(new VideoDetailDelegate(rootStore), (record) =>
      findSource(record, rootStore.downloadStore, props.getLinkYt),
    ),
    timerDelegate: new TimerDelegate(observer, observableScreen),
    learningTimerDelegate,
    scorer,
    results: new LessonResultDelegate(screen, scorer, reviewDelegate, learningTimerDelegate),
    skillResults: new SkillResultDelegate(screen),
    exit: new LessonExitDelegate(screen, reviewDelegate, milestones),
    finalExam: new FinalExamDelegate(screen, reviewDelegate),
    milestones,
    translateGlobalDelegate: new TranslateGlobalDelegate(screen),
    /** Silent when the learner has switched the sounds of games off. */
    playGameWin:
      soundEffects[
        isFinalExam
          ? "playPassFinalExam"
          : observableScreen.isTakeShortCut
            ? "playPassShortCut"
            : "playGameWin"
      ],
  };
}
