import type { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import type { ObservableRearrangeGameState } from "./ObservableRearrangeGameState";
import type { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import type { ObservableRearrangeQuestion } from "./ObservableRearrangeQuestion";
import { RearrangeDelegate } from "./RearrangeDelegate";
import { RearrangeQuestionIterator } from "./RearrangeQuestionIterator";
import { rearrangeRules } from "./rearrangeRules";

export type RearrangeScreenModel = ObservableSpokenGameScreen<
  ObservableRearrangeGameState,
  ObservableRearrangeGameStats
>;

export class RearrangeScreenDelegate extends SkillGameDelegate<
  ObservableRearrangeQuestion,
  RearrangeScreenModel
> {
  readonly rearrangeDelegate = new RearrangeDelegate(this.screen.gameState);

  constructor(screen: RearrangeScreenModel, tools: SkillGameTools) {
    super(screen, tools, rearrangeRules, new RearrangeQuestionIterator());
  }

  readonly check = (): void =>
    this.rearrangeDelegate.handleSelectAnswer(
      () => this.handleAnswerCorrect(),
      () => this.handleAnswerInCorrect(),
    );

  protected askNext(isRetry: boolean): ObservableRearrangeQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override onQuestion(): void {
    this.rearrangeDelegate.reset();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioRearrange);
  }
}
