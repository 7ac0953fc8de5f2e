import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { GameFactory } from "@/games/framework/play/GameFactory";
import { GameSpeaker } from "@/games/framework/play/GameSpeaker";
import { TimerDelegate } from "@/games/framework/skills/TimerDelegate";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { GgSheetApiDelegate } from "../rating/GgSheetApiDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";
import type { CourseGameParams } from "./CourseGameParams";
import { CourseGameScreenDelegate } from "./CourseGameScreenDelegate";
import { LessonExitDelegate } from "./LessonExitDelegate";
import { LessonFetcher } from "./LessonFetcher";
import { LessonResultDelegate } from "./LessonResultDelegate";
import { MilestoneDelegate } from "./MilestoneDelegate";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";
import { QuestionScorer } from "./QuestionScorer";

export class CourseGameScreenFactory extends GameFactory<CourseGameParams> {
  createScreenDelegate(screen: ObservableCourseGameScreen): CourseGameScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore: stores, createSpeakDelegate } = this.props;
    const { setStore, userStore, courseStore } = stores;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createGameDialogDelegate();
    const learningTimerDelegate = this.createLearningTimerDelegate(screen.observableLearningTimer);
    const scorer = new QuestionScorer(screen);
    const courseReviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      screen.observableCourseReview,
      new AutoArchiveSettingsDelegate(userStore),
      userStore,
    );
    return new CourseGameScreenDelegate(screen, {
      eventBus,
      stores,
      navigatorDelegate,
      dialogDelegate,
      speaker: new GameSpeaker(createSpeakDelegate?.(eventBus), setStore),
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
      exit: new LessonExitDelegate(
        eventBus,
        screen,
        stores,
        navigatorDelegate,
        dialogDelegate,
        courseReviewDelegate,
        new GgSheetApiDelegate(eventBus, dialogDelegate),
      ),
      milestones: new MilestoneDelegate(screen, stores, navigatorDelegate),
      translateGlobalDelegate: new TranslateGlobalDelegate(
        eventBus,
        stores,
        new TranslateFullDelegate(eventBus, stores),
      ),
      playGameWin: this.createSound(
        screen.params.isFinalExam
          ? "playPassFinalExam"
          : screen.isTakeShortCut
            ? "playPassShortCut"
            : "playGreatReward",
      ),
    });
  }
}
