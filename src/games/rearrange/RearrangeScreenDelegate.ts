import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ObservableRearrangeGameState } from "@/exercises/rearrange/ObservableRearrangeGameState";
import type { ObservableRearrangeQuestion } from "@/exercises/rearrange/ObservableRearrangeQuestion";
import { RearrangeDelegate } from "@/exercises/rearrange/RearrangeDelegate";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import type { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import { RearrangeQuestionIterator } from "./RearrangeQuestionIterator";
import { rearrangeRules } from "./rearrangeRules";
import { splitPieces } from "./splitPieces";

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
      () => this.takeVerdict(true),
      () => this.takeVerdict(false),
    );

  private takeVerdict(isRight: boolean): void {
    // Statistics tell a checked answer from the end of the play by the points that it lacks.
    RemoteLogger.logEvent("kest_game_finish", { where: "review", game: this.rules.names.finish });
    if (isRight) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  }

  /** One piece alone is nothing to put in order. */
  protected override canAsk(term: GameTerm): boolean {
    return splitPieces(term).pieces.length > 1;
  }

  protected askNext(isRetry: boolean): ObservableRearrangeQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override get isAnswered(): boolean {
    return this.screen.gameState.isCurrentAnswerCorrect;
  }

  protected override onQuestion(): void {
    this.rearrangeDelegate.reset();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioRearrange);
  }
}
