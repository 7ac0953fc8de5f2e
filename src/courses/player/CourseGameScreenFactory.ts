/*
 * Wires up the lesson player: from the observable state of one screen it builds the delegate that
 * runs the lesson, together with the tools that delegate works with. Tools that must agree on
 * something, such as the score or the learning time, are built first and handed as the same
 * instance to whoever needs them. Nothing is played or loaded by the code here; that begins when
 * the screen delegate's startGame is called.
 */
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { GameFactory } from "@/exercises/play/GameFactory";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { findSource } from "@/video/links/findSource";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { GgSheetApiDelegate } from "../rating/GgSheetApiDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";
import type { CourseGameParams } from "./CourseGameParams";
import { CourseGameScreenDelegate } from "./CourseGameScreenDelegate";
import { LessonClipDelegate } from "./clips/LessonClipDelegate";
import { FinalExamDelegate } from "./FinalExamDelegate";
import { LessonExitDelegate } from "./LessonExitDelegate";
import { LessonFetcher } from "./LessonFetcher";
import { LessonResultDelegate } from "./LessonResultDelegate";
import { MilestoneDelegate } from "./MilestoneDelegate";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";
import { QuestionScorer } from "./QuestionScorer";
import { SkillResultDelegate } from "./SkillResultDelegate";

/** The demo is played before there is a word book. */
const DEMO_SET = { existingCurrentSet: { learningLanguageCode: "en" } };

export class CourseGameScreenFactory extends GameFactory<CourseGameParams> {
  /**
   * Only the set depends on the demo: a demo speaks with the fixed "en" set, any other lesson with
   * the learner's set store, while the speech delegate gets the root store in both cases.
   */
  createLessonSpeaker({ isDemo }: CourseGameParams): GameSpeaker {
    const { rootStore } = this.props;
    return new GameSpeaker(new SpeakDelegate(rootStore), isDemo ? DEMO_SET : rootStore.setStore);
  }

  /**
   * The tools outlive a single play. Playing again resets the scorer and the skill results instead
   * of building new ones, so a tool that gathers state for a play needs its own reset in the
   * screen delegate's restart.
   */
  createScreenDelegate(screen: ObservableCourseGameScreen): CourseGameScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore: stores, getLinkYt } = this.props;
    const { setStore, userStore, courseStore, networkStore, downloadStore } = stores;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createGameDialogDelegate();
    // The player starts and stops this timer, and the results get the same one. With a second
    // instance, the results would hold a timer that the player never starts.
    const learningTimerDelegate = this.createLearningTimerDelegate(screen.observableLearningTimer);
    // Shared for the same reason: the results must see the scorer that the player resumes, resets
    // and takes grades from.
    const scorer = new QuestionScorer(screen);
    const courseReviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      screen.observableCourseReview,
      userStore,
    );
    // The winning sound is picked here, once, and played when the lesson is finished. The final
    // exam is tested first, so a play with both isFinalExam and isTakeShortCut set gets
    // "playPassFinalExam", not "playPassShortCut".
    return new CourseGameScreenDelegate(screen, {
      eventBus,
      stores,
      navigatorDelegate,
      dialogDelegate,
      speaker: this.createLessonSpeaker(screen.params),
      clips: new LessonClipDelegate(
        new VideoDetailDelegate(eventBus, networkStore, downloadStore),
        (record) => findSource(record, downloadStore, getLinkYt),
      ),
      timerDelegate: new TimerDelegate(observer, screen),
      learningTimerDelegate,
      lessonFetcher: new LessonFetcher(eventBus, courseStore),
      scorer,
      results: new LessonResultDelegate(
        eventBus,
        screen,
        stores,
        scorer,
        new CourseGameProgressDelegate(eventBus),
        courseReviewDelegate,
        learningTimerDelegate,
      ),
      skillResults: new SkillResultDelegate(eventBus, screen, stores, navigatorDelegate),
      exit: new LessonExitDelegate(
        eventBus,
        screen,
        stores,
        navigatorDelegate,
        dialogDelegate,
        courseReviewDelegate,
        new GgSheetApiDelegate(eventBus, dialogDelegate),
      ),
      finalExam: new FinalExamDelegate(
        eventBus,
        screen.params,
        stores,
        navigatorDelegate,
        courseReviewDelegate,
      ),
      milestones: new MilestoneDelegate(screen, stores, navigatorDelegate),
      translateGlobalDelegate: new TranslateGlobalDelegate(
        eventBus,
        stores,
        new TranslateFullDelegate(eventBus, stores),
      ),
      playGameWin:
        soundEffects[
          screen.params.isFinalExam
            ? "playPassFinalExam"
            : screen.isTakeShortCut
              ? "playPassShortCut"
              : "playGameWin"
        ],
    });
  }
}
