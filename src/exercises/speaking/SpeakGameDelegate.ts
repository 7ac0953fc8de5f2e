import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { listWrittenForms } from "@/state/terms/writtenAnswers";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { SpeakingQuestion, type SpokenResult } from "./SpeakingQuestion";
import { getScoreBand } from "./speech/getScoreBand";

/** From this score on an answer was right. */
const PASSED = 30;

/** A term to say in a game or a lesson: its score decides on right or wrong, and comes with a note. */
export class SpeakGameDelegate extends SpeakingQuestion {
  /** They pick the notes: whoever has heard one gets the next. */
  private numberTry = 0;
  private numberZero = 0;
  private triesAtTerm = 0;

  override ask(term: string): void {
    super.ask(term);
    this.numberTry = 0;
    this.triesAtTerm = 0;
  }

  get hasTriedAgain(): boolean {
    return this.triesAtTerm > 1;
  }

  /** Hands the result over to the game, if there is one. */
  handleSelectAnswer(onCorrect: () => void, onIncorrect: () => void): void {
    if (!this.result) return;
    this.engine.stopPlayAgainSound();
    if (this.result.score >= PASSED) onCorrect();
    else onIncorrect();
  }

  /** The guesses at a single term are the words that it is mistaken for: only the first one counts. */
  protected override chooseText(text: string): string {
    return text;
  }

  /** Nobody says both words of "elevator / lift". */
  protected override listForms(term: string): readonly string[] {
    return listWrittenForms(term, this.options.getLanguageCode());
  }

  protected override showResult(result: SpokenResult): void {
    this.triesAtTerm++;
    super.showResult(
      { ...result, note: this.chooseNote(result.score) },
      result.score >= PASSED ? soundEffects.playTextResultSpeakGame : soundEffects.playInCorrect,
    );
  }

  private chooseNote(score: number): SpokenResult["note"] {
    const band = getScoreBand(score);
    const tries = score > 0 ? this.numberTry++ : this.numberZero++;
    if (!band) return undefined;
    const index = band.isIncrementNote ? tries : Math.floor(Math.random() * band.note.length);
    const note = band.note[index] ?? band.note.at(-1);
    // A note's text may have a place for a number from its band's range.
    const pointSur = band.from + Math.floor(Math.random() * (band.to - band.from + 1));
    return note && { icon: note.icon, text: formatString(note[getLanguage()], pointSur) };
  }
}
