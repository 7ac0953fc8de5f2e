import type { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import type { ObservableWordConstructorQuestion } from "@/exercises/letters/ObservableWordConstructorQuestion";
import { WordConstructorDelegate } from "@/exercises/letters/WordConstructorDelegate";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import type { ObservableWordConstructorScreen } from "./ObservableWordConstructorScreen";
import { WordConstructorQuestionIterator } from "./WordConstructorQuestionIterator";
import { wordConstructorRules } from "./wordConstructorRules";

export type WordConstructorScreenModel = ObservableWordConstructorScreen<ObservableWordConstructorGameState>;

export class WordConstructorScreenDelegate extends SkillGameDelegate<
  ObservableWordConstructorQuestion,
  WordConstructorScreenModel
> {
  readonly wordConstructorDelegate = new WordConstructorDelegate(this.screen.gameState);

  constructor(screen: WordConstructorScreenModel, tools: SkillGameTools) {
    super(screen, tools, wordConstructorRules, new WordConstructorQuestionIterator());
  }

  readonly onSubmit = (): void => {
    const { isComplete, isCorrect } = this.screen.gameState;
    if (!isComplete) return;
    if (isCorrect) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  };

  /** All that is due here is too long to be built: another word book or game may do. */
  protected override showNoVocabularyLightBox(): void {
    this.tools.requestDialogs.showEnd(() =>
      this.showNotEnoughTermsDialog(this.screen.selectedCategoryNames?.slice()),
    );
  }

  protected askNext(isRetry: boolean): ObservableWordConstructorQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override onQuestion(): void {
    this.screen.gameState.resetSession();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioWc);
  }

  protected override getPenalties() {
    const { usedHint } = this.screen.gameState;
    return { count: usedHint, weight: usedHint > 1 ? 2 : 1 };
  }
}
