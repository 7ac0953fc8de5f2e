import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import { splitLetters } from "@/exercises/letters/splitLetters";
import type { ObservableRearrangeGameState } from "@/exercises/rearrange/ObservableRearrangeGameState";
import type { ObservableRearrangeQuestion } from "@/exercises/rearrange/ObservableRearrangeQuestion";
import { RearrangeDelegate } from "@/exercises/rearrange/RearrangeDelegate";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { askTerm } from "../framework/play/askTerm";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import { TermQueue } from "../framework/play/TermQueue";
import { getClues } from "../framework/texts/getClues";
import { getSentences } from "../framework/texts/getSentences";
import type { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import { rearrangeRules } from "./rearrangeRules";

interface Pieces {
  /** What they make. */
  text: string;
  pieces: readonly string[];
}

/** More words don't fit on a small phone. */
const MOST = 14;

const toWords = (text: string): Pieces => ({ text, pieces: text.split(/\s+/).filter(Boolean) });

/** The words of a sentence that holds the term; without a fitting one those of the term, or else its letters. */
function splitPieces(term: GameTerm): Pieces {
  const sentences = getSentences(term)
    .map((parts) => toWords(parts.map(({ text }) => text).join("")))
    .filter(
      ({ text, pieces }) =>
        pieces.length > 2 && pieces.length <= MOST && text.length <= config.rearrange.MAX_LENGTH_CHAR,
    );
  const [sentence = toWords(term.wordPhrase)] = shuffle(sentences);
  return sentence.pieces.length > 1
    ? sentence
    : { text: term.wordPhrase, pieces: splitLetters(term.wordPhrase).map(({ text }) => text) };
}

class RearrangeQuestionIterator extends TermQueue<ObservableRearrangeQuestion> {
  protected createQuestion(term: GameTerm): ObservableRearrangeQuestion {
    const { text, pieces } = splitPieces(term);
    return {
      ...askTerm(term),
      transcript: text,
      meaning: getClues(term).meanings[0] ?? "",
      correctAnswers: pieces,
      randomAnswers: shuffleApart(pieces),
    };
  }
}

/** Never in the right order, unless there is no other. */
function shuffleApart(pieces: readonly string[]): string[] {
  const shuffled = shuffle(pieces);
  return shuffled.every((piece, index) => piece === pieces[index])
    ? [...shuffled.slice(1), ...shuffled.slice(0, 1)]
    : shuffled;
}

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
