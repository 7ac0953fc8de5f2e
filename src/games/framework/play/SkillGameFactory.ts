import { RequestDialogs } from "@/account/forms/RequestDialogs";
import type { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import { GameCommonSettingsDelegate } from "../settings/GameCommonSettingsDelegate";
import { GameDetailSettingsDelegate } from "../settings/GameDetailSettingsDelegate";
import { TimerDelegate } from "../skills/TimerDelegate";
import { GameFactory } from "./GameFactory";
import { GameSpeaker } from "./GameSpeaker";
import type { SkillGameModel, SkillQuestion } from "./SkillGameModel";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameRules } from "./SkillGameRules";
import type { SkillGameTools } from "./SkillGameTools";
import { skillTable } from "./skillTable";

/** The game mode without a countdown. */
const RELAXED: (typeof config.gameMode)[number] = "Relaxed";

export class SkillGameFactory extends GameFactory<SkillGameParams> {
  createTools<Question extends SkillQuestion>(
    screen: SkillGameModel<Question>,
    { skill, isUntimed }: SkillGameRules,
  ): SkillGameTools {
    const { eventBus, observer } = this;
    const { rootStore, createSpeakDelegate, passedProps } = this.props;
    const { setStore, userStore, categoryStore } = rootStore;
    const { CountsDelegate } = skillTable[skill];
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createGameDialogDelegate();
    const gameCommonSettingsDelegate = new GameCommonSettingsDelegate(setStore);
    const gameSettingsDelegate = new GameSettingsDelegate(eventBus, userStore);
    const createSaveResultDelegate = (reviewed: TypeSkillGame) =>
      new skillTable[reviewed].SaveResultDelegate(
        eventBus,
        setStore,
        screen.vocabularyList,
        screen.feedbackListState.feedbackList,
        new AutoArchiveSettingsDelegate(userStore),
      );
    return {
      eventBus,
      observer,
      stores: rootStore,
      navigatorDelegate,
      dialogDelegate,
      requestDialogs: new RequestDialogs(dialogDelegate),
      fetchVocabularyDelegate: new FetchVocabularyDelegate(
        eventBus,
        setStore,
        userStore,
        categoryStore,
        dialogDelegate,
      ),
      timerDelegate: new TimerDelegate(
        observer,
        screen,
        () =>
          !isUntimed &&
          get("isCountdownTime") === true &&
          gameSettingsDelegate.getCurrentSettings().gameMode !== RELAXED,
      ),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      speaker: new GameSpeaker(
        createSpeakDelegate?.(eventBus),
        setStore,
        screen instanceof ObservableSpokenGameScreen ? screen.speakState : undefined,
      ),
      gameCommonSettingsDelegate,
      gameDetailSettingsDelegate: new GameDetailSettingsDelegate(eventBus, setStore),
      saveResultDelegate: createSaveResultDelegate(skill),
      createSaveResultDelegate,
      countsDelegate: new CountsDelegate(eventBus, setStore, gameCommonSettingsDelegate),
      saysAnswers: () =>
        gameCommonSettingsDelegate.getCurrentSettings().autoplayAudio &&
        gameSettingsDelegate.getCurrentSettings().playWithSpeak !== false,
      playGameWin: this.createPlayGameWin(),
      onPlayOtherGame: passedProps.onPlayOtherGame,
    };
  }
}
