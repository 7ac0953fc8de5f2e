import { RequestDialogs } from "@/account/forms/RequestDialogs";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import { GameCommonSettingsDelegate } from "../settings/GameCommonSettingsDelegate";
import { GameDetailSettingsDelegate } from "../settings/GameDetailSettingsDelegate";
import { TermClipDelegate } from "../term-clips/TermClipDelegate";
import { GameFactory } from "./GameFactory";
import type { SkillGameModel, SkillQuestion } from "./SkillGameModel";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameRules } from "./SkillGameRules";
import type { SkillGameTools } from "./SkillGameTools";
import { skillTable } from "./skillTable";

export class SkillGameFactory extends GameFactory<SkillGameParams> {
  createTools<Question extends SkillQuestion>(
    screen: SkillGameModel<Question>,
    { skill, isUntimed }: SkillGameRules,
  ): SkillGameTools {
    const { eventBus, observer } = this;
    const { rootStore, passedProps } = this.props;
    const { setStore, userStore, categoryStore } = rootStore;
    const { CountsDelegate } = skillTable[skill];
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createGameDialogDelegate();
    const gameCommonSettingsDelegate = new GameCommonSettingsDelegate(setStore);
    const spoken = screen instanceof ObservableSpokenGameScreen ? screen : undefined;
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
      timerDelegate: this.createTimerDelegate(screen, isUntimed),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      adAfterLessonDelegate: this.createAdAfterLessonDelegate(screen, () => screen.gameState.showResult),
      speaker: this.createSpeaker(spoken?.speakState),
      termClipDelegate: new TermClipDelegate(eventBus, spoken?.wordHunts),
      gameCommonSettingsDelegate,
      gameDetailSettingsDelegate: new GameDetailSettingsDelegate(eventBus, setStore),
      createSaveResultDelegate,
      countsDelegate: new CountsDelegate(eventBus, setStore, gameCommonSettingsDelegate),

      onPlayOtherGame: passedProps.onPlayOtherGame,
      onPlayFinished: passedProps.onPlayFinished,
    };
  }
}
