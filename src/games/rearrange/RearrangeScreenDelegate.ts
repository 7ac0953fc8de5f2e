import type { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import type { ObservableRearrangeGameState } from "./ObservableRearrangeGameState";
import type { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import { RearrangeDelegate } from "./RearrangeDelegate";
import type { RearrangeQuestion } from "./RearrangeQuestion";
import { RearrangeQuestionIterator } from "./RearrangeQuestionIterator";
import { rearrangeRules } from "./rearrangeRules";

export type RearrangeScreenModel = ObservableSpokenGameScreen<
  ObservableRearrangeGameState,
  ObservableRearrangeGameStats
>;

export class RearrangeScreenDelegate extends SkillGameDelegate<RearrangeQuestion, RearrangeScreenModel> {
  readonly rearrangeDelegate = new RearrangeDelegate(this.screen.gameState);

  constructor(screen: RearrangeScreenModel, tools: SkillGameTools) {
    super(screen, tools, rearrangeRules, new RearrangeQuestionIterator());
  }

  readonly check = (): void => {
    const { isComplete, isCurrentAnswerCorrect } = this.screen.gameState;
    if (!isComplete) return;
    if (isCurrentAnswerCorrect) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  };

  protected askNext(isRetry: boolean): RearrangeQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override onQuestion(): void {
    this.screen.gameState.resetSession();
    if (this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioRearrange) this.readQuestion();
  }
}
