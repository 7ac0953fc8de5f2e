/*
 * Runs the match game, in which the learner finds pairs in two columns. The question iterator
 * hands over one turn of pairs, askNext lays them out in the game state, and MatchDelegate reports
 * each pair chosen back as right or wrong. Either report first makes that pair the current
 * question, because points and penalties are worked out from it. The countdown starts anew after a
 * find or a lost heart, and the next turn comes once no pair that counts is left open.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { shuffle } from "@/core/utils/shuffle";
import { MatchDelegate } from "@/exercises/match/MatchDelegate";
import { type MatchPair, ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import { ObservableSkillGameScreen } from "@/exercises/play/ObservableSkillGameScreen";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { MatchQuestionIterator } from "./MatchQuestionIterator";

/**
 * The length limit is read from config once, when the module loads; a later change to config
 * doesn't reach these rules.
 */
const rules: SkillGameRules<ScreenName.MATCH_SCREEN> = {
  screenName: ScreenName.MATCH_SCREEN,
  section: "match",
  mode: ModeMixGame.MATCHING,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  names: { start: "matching", finish: "matching", points: "matching" },
  maxLength: config.match.MAX_LENGTH_CHAR,
  usesTermLength: true,
};

export class ObservableMatchScreen extends ObservableSkillGameScreen<
  ObservableMatchGameState,
  ObservableSkillGameStats
> {}

const HINTS = 2;
/** The last pair is seen before the next turn comes. */
const LAST_PAIR = 1000;

/** Plays in turns of several pairs. Every pair counts as a question, with the full time to find it. */
export class MatchScreenDelegate extends SkillGameDelegate<
  MatchPair,
  ObservableMatchScreen,
  MatchQuestionIterator
> {
  /**
   * Field initializers run after the base constructor, so screen and tools are already set here.
   */
  private readonly board = new MatchDelegate(this.screen.gameState, this.tools.speaker, {
    onRight: (pair) => this.succeed(pair),
    onWrong: (pair) => this.fail(pair),
  });
  readonly choose = this.board.choose;
  readonly onChooseHint = this.board.onChooseHint;

  /**
   * Deals one turn. The first pair stands in as the current question until a pair is judged; an
   * empty turn gives undefined.
   */
  protected askNext(): MatchPair | undefined {
    const pairs = this.questions.next();
    this.screen.gameState.startTurn(pairs, shuffle(pairs), HINTS);
    return pairs[0];
  }

  /** Only whole turns are fetched. */
  protected override getLimit(maxLimit: number): number {
    const { wordPerTurn } = config.match;
    // Rounds to the nearest number of whole turns, but at least one. With 5 words per turn, 12
    // gives 10, 13 gives 15 and 2 gives 5, so the result can be above maxLimit.
    return Math.max(Math.round(maxLimit / wordPerTurn), 1) * wordPerTurn;
  }

  /** A hint costs only the pair that it has shown. */
  protected override getPenalties() {
    const { hintsByPair, currentQuestion } = this.screen.gameState;
    // One hint on the pair makes a count of 1 with weight 1; a hint and a miss make a count of 2
    // with weight 2. Misses are part of the count, so failures stays 0.
    const count = (hintsByPair.get(currentQuestion?.questionId ?? "") ?? 0) + this.getCurFalse();
    return { count, weight: count > 1 ? 2 : 1, failures: 0 };
  }

  /** Nobody knows which pair the learner was looking for. */
  protected override handleTimeUp(): void {
    // The current question is left as it was, since no pair has been judged.
    this.loseHeart(false);
  }

  /** A single term needs others to choose from, none of which means the same. */
  protected override async prepareQuestions(terms: readonly GameTerm[]): Promise<void> {
    const [first] = terms;
    const others = first && terms.length === 1 ? await this.fetchOtherTerms() : [];
    const meanings = first ? getMeanings(first) : [];
    // One shared meaning is enough to rule a term out, even if its other meanings differ;
    // otherwise two answers would be right.
    const fits = (term: GameTerm) => {
      const own = getMeanings(term);
      const isShort = term.wordPhrase.length <= config.match.MAX_LENGTH_CHAR;
      return isShort && own.length > 0 && !own.some((meaning) => isMeaningOf(meaning, meanings));
    };
    // Also called with an empty list, so that others from an earlier play don't stay behind.
    this.questions.setOthers(
      others.filter((term) => term.vocabularyId !== first?.vocabularyId && fits(term)),
    );
    await super.prepareQuestions(terms);
  }

  private succeed(pair: MatchPair): void {
    // An extra pair is only there to choose from: finding it brings neither points nor a grade.
    if (!pair.isExtra) {
      this.judgeTerm(pair);
      this.reward();
    }
    // Extra pairs may stay open. With two real pairs and one extra, the turn ends at the second
    // real find.
    if (this.board.openPairs.some(({ isExtra }) => !isExtra)) this.restartCountdown();
    else if (this.takeAnswer())
      setTimeout(
        this.keepForPlay(() => this.next()),
        LAST_PAIR,
      );
  }

  /**
   * The pair is made current before the heart goes, so that the mistake is put down to it.
   */
  private fail(pair: MatchPair): void {
    this.judgeTerm(pair);
    this.loseHeart(true);
  }

  private loseHeart(isMistake: boolean): void {
    if (this.takeHeart(strings.Out_of_life, isMistake)) this.restartCountdown();
    // Nothing more is judged behind the news that the game is over.
    else this.takeAnswer();
  }

  /** Points, grades and mistakes go to the current question. */
  private judgeTerm(pair: MatchPair): void {
    runInAction(() => {
      this.screen.gameState.currentQuestion = pair;
    });
  }
}

/**
 * The screen, the statistics and the delegate share one rules object, while every delegate gets a
 * question iterator of its own.
 */
export const matchGame: SkillGameLogic<ObservableMatchScreen, MatchScreenDelegate, ScreenName.MATCH_SCREEN> =
  {
    rules,
    createModel: ({ selectedCategoryNames }) =>
      new ObservableMatchScreen({
        rules,
        gameState: new ObservableMatchGameState(),
        gameStats: new ObservableSkillGameStats(rules),
        selectedCategoryNames,
      }),
    createDelegate: (screen, tools) =>
      new MatchScreenDelegate(screen, tools, rules, new MatchQuestionIterator()),
  };
