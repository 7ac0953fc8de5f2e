import { runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import type { ObservableSkillGameState } from "../framework/models/ObservableSkillGameState";
import type { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import { convertPointToStatus } from "../framework/points/convertPointToStatus";
import { getSpeakPoints } from "./getSpeakPoints";
import type { ObservableSpeakGameStats } from "./ObservableSpeakGameStats";
import { SpeakGameDelegate } from "./SpeakGameDelegate";
import type { SpeakQuestion } from "./SpeakQuestion";
import { SpeakQuestionIterator } from "./SpeakQuestionIterator";
import { speakRules } from "./speakRules";

export type SpeakScreenModel = ObservableSpokenGameScreen<
  ObservableSkillGameState<SpeakQuestion>,
  ObservableSpeakGameStats
>;

/** The better a term is said, the more points it earns. The learner decides which try counts. */
export class SpeakScreenDelegate extends SkillGameDelegate<SpeakQuestion, SpeakScreenModel> {
  readonly speakGameDelegate: SpeakGameDelegate;

  constructor(screen: SpeakScreenModel, tools: SkillGameTools) {
    super(screen, tools, speakRules, new SpeakQuestionIterator());
    this.speakGameDelegate = new SpeakGameDelegate(
      tools.eventBus,
      tools.dialogDelegate,
      () => tools.stores.setStore.existingCurrentSet.learningLanguageCode,
      tools.speaker.stop,
    );
  }

  readonly listen = (): void => {
    const { currentQuestion } = this.screen.gameState;
    if (currentQuestion) this.tools.speaker.speakTerm(currentQuestion);
  };

  /** The last try counts. */
  readonly submit = (): void =>
    this.speakGameDelegate.handleSelectAnswer(
      () => this.handleAnswerCorrect(),
      () => this.handleAnswerInCorrect(),
    );

  /** What can't be said today is not asked again in this play. */
  override handleAnswerInCorrect(): void {
    const { gameState, gameStats, feedbackListState } = this.screen;
    const { currentQuestion } = gameState;
    if (!currentQuestion || !this.takeAnswer() || !this.takeHeart(strings.Game_stopped)) return;
    runInAction(() => {
      feedbackListState.feedbackList.set(currentQuestion.questionId, convertPointToStatus(0, 1));
      gameStats.indexQuestion++;
    });
    this.playCorrect(0, () => this.next());
  }

  override close(): void {
    super.close();
    this.speakGameDelegate.engine.clear();
  }

  protected askNext(): SpeakQuestion | undefined {
    return this.questions.next();
  }

  protected override onQuestion(): void {
    const { currentQuestion } = this.screen.gameState;
    if (currentQuestion) this.speakGameDelegate.ask(currentQuestion.vocabularyTerm);
    this.listen();
  }

  protected override calculatePoints(): number {
    const { score = 0 } = this.speakGameDelegate.result ?? {};
    return getSpeakPoints(score, this.screen.gameStats.isPlayNotPoint);
  }
}
