import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import { GameFactory } from "../../framework/play/GameFactory";
import { GameSpeaker } from "../../framework/play/GameSpeaker";
import { skillTable } from "../../framework/play/skillTable";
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
    const { rootStore, createSpeakDelegate, passedProps } = this.props;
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
      speaker: new GameSpeaker(createSpeakDelegate?.(eventBus), setStore, screen.speakState),
      playGameEnd: this.createSound("playGoodReward"),
      startLesson: passedProps.startLesson,
    };
  }
}
