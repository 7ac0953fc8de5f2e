/*
 * Builds the working parts of a review lesson from the screen's observable model, the stores and
 * params in `this.props`, and the classes that `skillTable` holds for the skill. `createTools`
 * gathers them into one object for the lesson's delegate. A subclass that grades by hand can add
 * the bar with `createGradeBarDelegate`, which takes the same kind of settings delegate.
 */
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { GameFactory } from "@/exercises/play/GameFactory";
import { skillTable } from "@/exercises/skills/skillTable";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import { ReviewGradeButtonDelegate } from "../../grades/sheet/ReviewGradeButtonDelegate";
import { ReviewGradeDataDelegate } from "../../grades/sheet/ReviewGradeDataDelegate";
import { ReviewGradeBarDelegate } from "../card/ReviewGradeBarDelegate";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonParams } from "./ReviewLessonParams";
import type { ReviewLessonTools } from "./ReviewLessonTools";

export class ReviewLessonFactory extends GameFactory<ReviewLessonParams> {
  /** @param settingsDelegate knows how many hours level 1 waits */
  createTools(
    screen: ObservableReviewLesson,
    skill: TypeSkillGame,
    settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
  ): ReviewLessonTools {
    const { eventBus, observer } = this;
    const { rootStore, passedProps } = this.props;
    const { setStore, userStore, categoryStore, learningInfoStore } = rootStore;
    // Both classes come from one row of the table, so grades are saved and terms are counted for
    // the same skill.
    const { SaveResultDelegate, CountsDelegate } = skillTable[skill];
    // Made once, because the fetch delegate below and the lesson itself share it.
    const dialogDelegate = this.createGameDialogDelegate();
    // The result delegate is handed the model's own `vocabularyList` and `gradeList`, so the
    // answers of the lesson belong in that list. The ad delegate gets a function instead of a
    // value, since `shouldShowResult` changes after the tools are made.
    return {
      observer,
      learningInfoStore,
      navigatorDelegate: this.createNavigatorDelegate(),
      dialogDelegate,
      fetchVocabularyDelegate: new FetchVocabularyDelegate(
        eventBus,
        setStore,
        userStore,
        categoryStore,
        dialogDelegate,
      ),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      saveResultDelegate: new SaveResultDelegate(
        eventBus,
        setStore,
        screen.vocabularyList,
        screen.gradeListState.gradeList,
        userStore,
      ),
      countsDelegate: new CountsDelegate(eventBus, setStore, settingsDelegate),
      settingsDelegate,
      adAfterLessonDelegate: this.createAdAfterLessonDelegate(screen, () => screen.shouldShowResult.get()),
      speaker: this.createSpeaker(screen.speakState),
      playGameEnd: soundEffects.playGameEndWind,
      startLesson: passedProps.startLesson,
    };
  }

  /**
   * The caller brings the highest level and the scheduler, as neither is looked up by skill here
   * the way the classes in `createTools` are.
   */
  protected createGradeBarDelegate(
    screen: ObservableReviewLesson,
    maxLevel: number,
    scheduler: SkillScheduler,
    settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
  ): ReviewGradeBarDelegate {
    return new ReviewGradeBarDelegate(
      screen.reviewGradeBarState,
      new ReviewGradeDataDelegate(maxLevel, scheduler, settingsDelegate, this.props.rootStore.userStore),
      new ReviewGradeButtonDelegate(),
    );
  }
}
