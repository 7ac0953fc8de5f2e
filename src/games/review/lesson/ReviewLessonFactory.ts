import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { GameFactory } from "@/exercises/play/GameFactory";
import { skillTable } from "@/exercises/skills/skillTable";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { ReviewFeedbackButtonDelegate } from "../../feedback/grades/ReviewFeedbackButtonDelegate";
import { ReviewFeedbackDataDelegate } from "../../feedback/grades/ReviewFeedbackDataDelegate";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import { ReviewFeedbackBarDelegate } from "../card/ReviewFeedbackBarDelegate";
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
    const { SaveResultDelegate, CountsDelegate } = skillTable[skill];
    const dialogDelegate = this.createGameDialogDelegate();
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
        screen.feedbackListState.feedbackList,
        new AutoArchiveSettingsDelegate(userStore),
      ),
      countsDelegate: new CountsDelegate(eventBus, setStore, settingsDelegate),
      settingsDelegate,
      adAfterLessonDelegate: this.createAdAfterLessonDelegate(screen, () => screen.shouldShowResult.get()),
      speaker: this.createSpeaker(screen.speakState),
      playGameEnd: soundEffects.playGameEndWind,
      startLesson: passedProps.startLesson,
    };
  }

  protected createFeedbackBarDelegate(
    screen: ObservableReviewLesson,
    maxLevel: number,
    scheduler: SkillScheduler,
    settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
  ): ReviewFeedbackBarDelegate {
    const archiveDelegate = new AutoArchiveSettingsDelegate(this.props.rootStore.userStore);
    return new ReviewFeedbackBarDelegate(
      screen.reviewFeedbackBarState,
      new ReviewFeedbackDataDelegate(maxLevel, scheduler, settingsDelegate, archiveDelegate),
      new ReviewFeedbackButtonDelegate(),
    );
  }
}
