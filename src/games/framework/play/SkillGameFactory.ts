import { RequestDialogs } from "@/account/forms/RequestDialogs";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { rewardSounds } from "@/gamification/rewards/rewardSounds";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import { GameCommonSettingsDelegate } from "../settings/GameCommonSettingsDelegate";
import { GameDetailSettingsDelegate } from "../settings/GameDetailSettingsDelegate";
import { TimerDelegate } from "../skills/TimerDelegate";
import { LearningTimerDelegate } from "../timer/LearningTimerDelegate";
import { GameSpeaker } from "./GameSpeaker";
import { gameScreenStyles } from "./gameScreenStyles";
import type { SkillGameModel, SkillQuestion } from "./SkillGameModel";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameRules } from "./SkillGameRules";
import type { SkillGameTools } from "./SkillGameTools";
import { skillTable } from "./skillTable";

export class SkillGameFactory extends ScreenFactory<SkillGameParams> {
  createTools<Question extends SkillQuestion>(
    screen: SkillGameModel<Question>,
    { skill }: SkillGameRules,
  ): SkillGameTools {
    const { eventBus, observer } = this;
    const { rootStore, observableLightBox, createSpeakDelegate, passedProps } = this.props;
    const { setStore, userStore, categoryStore } = rootStore;
    const { SaveResultDelegate, CountsDelegate } = skillTable[skill];
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createDialogDelegate(gameScreenStyles.lightBoxes);
    const learningInfoDelegate = new LearningInfoDelegate(dialogDelegate, eventBus, rootStore);
    const gameCommonSettingsDelegate = new GameCommonSettingsDelegate(setStore);
    const gameSettingsDelegate = new GameSettingsDelegate(eventBus, userStore);
    return {
      observer,
      observableLightBox,
      stores: rootStore,
      navigatorDelegate,
      dialogDelegate,
      requestDialogs: new RequestDialogs(dialogDelegate, observableLightBox, observer),
      fetchVocabularyDelegate: new FetchVocabularyDelegate(
        eventBus,
        setStore,
        userStore,
        categoryStore,
        dialogDelegate,
      ),
      timerDelegate: new TimerDelegate(observer, screen),
      learningTimerDelegate: new LearningTimerDelegate(
        observer,
        screen.observableLearningTimer,
        learningInfoDelegate,
      ),
      speaker: new GameSpeaker(
        createSpeakDelegate?.(eventBus),
        setStore,
        screen instanceof ObservableSpokenGameScreen ? screen.speakState : undefined,
      ),
      gameCommonSettingsDelegate,
      gameDetailSettingsDelegate: new GameDetailSettingsDelegate(eventBus, setStore),
      saveResultDelegate: new SaveResultDelegate(
        eventBus,
        setStore,
        screen.vocabularyList,
        screen.feedbackListState.feedbackList,
        new AutoArchiveSettingsDelegate(userStore),
      ),
      countsDelegate: new CountsDelegate(eventBus, setStore, gameCommonSettingsDelegate),
      playGameWin: () => {
        if (gameSettingsDelegate.getCurrentSettings().soundEffects !== false) rewardSounds.playGreatReward();
      },
      onPlayOtherGame: passedProps.onPlayOtherGame,
    };
  }
}
