/*
 * Builds the set of helpers that one skill game screen plays with. The rules choose the skill and
 * whether play is untimed, the screen supplies the state the helpers work on, and the factory's
 * props supply the stores and the opener's callbacks. Helpers that must act together get the same
 * event bus, set store or dialog delegate, so those are made first and passed on.
 */
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import { GameFactory } from "@/exercises/play/GameFactory";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { skillTable } from "@/exercises/skills/skillTable";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { GameDetailSettingsDelegate } from "../../settings/detail/GameDetailSettingsDelegate";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameTools } from "./SkillGameTools";

export class SkillGameFactory extends GameFactory<SkillGameParams> {
  /**
   * Each call makes a new set bound to the given screen, so tools from one call must not be used
   * with another screen's state.
   */
  createTools<Question extends SkillQuestion>(
    screen: SkillGameModel<Question>,
    { skill, isUntimed }: SkillGameRules,
  ): SkillGameTools {
    const { eventBus, observer } = this;
    const { rootStore, passedProps } = this.props;
    const { setStore, userStore, categoryStore } = rootStore;
    // Fixes the counts to the skill in the rules, while results may be saved for another skill
    // through `createSaveResultDelegate`.
    const { CountsDelegate } = skillTable[skill];
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createGameDialogDelegate();
    const gameCommonSettingsDelegate = new GameCommonSettingsDelegate(setStore);
    // Only a spoken game screen has `speakState` and `wordHunts`. For other screens this is
    // undefined, and the speaker and the clip delegate are still made, but without that state.
    const spoken = screen instanceof ObservableSpokenGameScreen ? screen : undefined;
    // Looks up the class by its own argument, not by the rules' skill, so one play can store
    // grades for several skills. Each call makes a new delegate, yet all of them share this
    // screen's vocabulary list and grade list.
    const createSaveResultDelegate = (reviewed: TypeSkillGame) =>
      new skillTable[reviewed].SaveResultDelegate(
        eventBus,
        setStore,
        screen.vocabularyList,
        screen.gradeListState.gradeList,
        userStore,
      );
    // `showResult` goes to the ad delegate as a function, because its value now would say nothing
    // about the end of the play.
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
