/*
 * Holds the logic of the rearranging game apart from its view. The iterator turns a term into
 * pieces in right and mixed order, the rearrange delegate handles placing them, and the screen
 * delegate takes the verdict and asks for the next question. A right or wrong verdict goes on to
 * the handlers of the base class. `rearrangeGame` bundles the rules with the factories for model
 * and delegate.
 */
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { shuffle } from "@/core/utils/shuffle";
import { shuffleApart } from "@/core/utils/shuffleApart";
import { splitLetters } from "@/exercises/letters/splitLetters";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import {
  ObservableRearrangeGameState,
  type ObservableRearrangeQuestion,
} from "@/exercises/rearrange/ObservableRearrangeGameState";
import { RearrangeDelegate } from "@/exercises/rearrange/RearrangeDelegate";
import { getMeanings } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { askTerm } from "../framework/play/askTerm";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { TermQueue } from "../framework/play/TermQueue";
import { getSentences } from "../framework/texts/getSentences";
import { hideWord } from "../framework/texts/hideWord";

/**
 * The model, the statistics and the delegate all get this one object. `names.finish` is also what
 * a checked answer is logged under.
 */
const rules: SkillGameRules<ScreenName.REARRANGE_GAME> = {
  screenName: ScreenName.REARRANGE_GAME,
  section: "rearrange",
  mode: ModeMixGame.REARRANGE,
  skill: TypeSkillGame.INPUT,
  hasClips: true,
  names: { start: "rearranger", finish: "rearrange", points: "rearrange" },
  maxLength: config.rearrange.MAX_LENGTH_CHAR,
};

interface Pieces {
  /** What they make. */
  text: string;
  /** What the term means in it. */
  meaning: string;
  /**
   * In the right order. The mixed order is made from these later.
   */
  pieces: readonly string[];
}

/** More words don't fit on a small phone. */
const MOST = 14;

/**
 * Splits at any run of white space and drops empty parts, so " to  be " gives two pieces.
 * Punctuation stays with its word.
 */
const toWords = ({ text, meaning }: Pick<Pieces, "text" | "meaning">): Pieces => ({
  text,
  meaning,
  pieces: text.split(/\s+/).filter(Boolean),
});

/** The words of a sentence that holds the term; without a fitting one those of the term, or else its letters. */
function splitPieces(term: GameTerm): Pieces {
  // A sentence fits with 3 to 14 words and a text within the length limit. One of 2 words is too
  // easy to be kept, and one of 15 is dropped.
  const sentences = getSentences(term)
    .map(toWords)
    .filter(
      ({ text, pieces }) =>
        pieces.length > 2 && pieces.length <= MOST && text.length <= config.rearrange.MAX_LENGTH_CHAR,
    );
  const { wordPhrase: text } = term;
  const [meaning = ""] = getMeanings(term);
  // Shuffling and taking the first picks a fitting sentence at random. The default steps in only
  // when none fitted: "give up" then becomes the pieces "give" and "up".
  const [sentence = toWords({ text, meaning })] = shuffle(sentences);
  // Only a term of a single word gets past this line, as fitting sentences have at least three.
  if (sentence.pieces.length > 1) return sentence;
  const pieces = splitLetters(text).map((letter) => letter.text);
  // The learner is to build the word itself here, so the meaning goes through `hideWord` first.
  // Sentences and phrases keep theirs as it is.
  return { text, meaning: hideWord(meaning, text), pieces };
}

class RearrangeQuestionIterator extends TermQueue<ObservableRearrangeQuestion> {
  /**
   * `transcript` is the whole text that the pieces make, which is more than the term when a
   * sentence was picked.
   */
  protected createQuestion(term: GameTerm): ObservableRearrangeQuestion {
    const { text, meaning, pieces } = splitPieces(term);
    return {
      ...askTerm(term),
      transcript: text,
      meaning,
      correctAnswers: pieces,
      randomAnswers: shuffleApart(pieces),
    };
  }
}

export class ObservableRearrangeScreen extends ObservableSpokenGameScreen<
  ObservableRearrangeGameState,
  ObservableSkillGameStats
> {}

export class RearrangeScreenDelegate extends SkillGameDelegate<
  ObservableRearrangeQuestion,
  ObservableRearrangeScreen
> {
  /**
   * Set up after the base constructor has run, so that constructor can't use it. It keeps the game
   * state it gets here, so that object has to stay the same for the whole game.
   */
  readonly rearrangeDelegate = new RearrangeDelegate(this.screen.gameState);

  /**
   * An arrow function, because the view passes it on as a press handler. Exactly one of the two
   * verdicts is meant to follow an answer that can be judged.
   */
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

  /** One piece alone is nothing to put in order, and nobody sorts the letters of a very long word in time. */
  protected override canAsk(term: GameTerm): boolean {
    // The number of pieces, be they words or letters, so the upper limit below holds for sentences
    // too.
    const { length } = splitPieces(term).pieces;
    return length > 1 && length <= config.wordConstructor.MAX_LENGTH_CHAR;
  }

  /**
   * A retry draws from the questions answered wrongly, otherwise the next new one is taken.
   * Undefined means that there is none.
   */
  protected askNext(isRetry: boolean): ObservableRearrangeQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  /** The sentence, not the word in it. */
  protected override describeAnswer(): string {
    return this.screen.gameState.currentQuestion?.transcript ?? "";
  }

  protected override get isAnswered(): boolean {
    return this.screen.gameState.isCurrentAnswerCorrect;
  }

  /**
   * The reset comes before the question is presented, since placed indexes only make sense for the
   * pieces of the former question. The audio setting is read anew each time, so a change counts
   * from the next question on.
   */
  protected override onQuestion(): void {
    this.rearrangeDelegate.reset();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioRearrange);
  }
}

/**
 * Has no view in it, so a test can run the game without drawing anything. The screen adds the view
 * by spreading this object.
 */
export const rearrangeGame: SkillGameLogic<
  ObservableRearrangeScreen,
  RearrangeScreenDelegate,
  ScreenName.REARRANGE_GAME
> = {
  rules,
  // State and statistics are new for each call, so no two games share them.
  createModel: ({ selectedCategoryNames }) =>
    new ObservableRearrangeScreen({
      rules,
      gameState: new ObservableRearrangeGameState(),
      gameStats: new ObservableSkillGameStats(rules),
      selectedCategoryNames,
    }),
  // The iterator is new too, as it holds the questions of one game.
  createDelegate: (screen, tools) =>
    new RearrangeScreenDelegate(screen, tools, rules, new RearrangeQuestionIterator()),
};
