/*
 * Turns touches on two columns of items into judged pairs, with one `ObservableMatchGameState` as
 * the state it reads and changes. A touch toggles a choice, and once both sides have one, the two
 * pairs are looked up, compared and marked, and the outcome goes to the `Judgement` callbacks.
 * Right marks stay and close their items to further touches, while wrong marks and the hint are
 * taken away by timers.
 */
import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { compareText } from "@/core/text/compareText";
import { isMeaningOf } from "@/state/terms/meanings";
import { isSameTerm } from "@/state/terms/writtenAnswers";
import type { GameSpeaker } from "../play/GameSpeaker";
import type { MatchItem, MatchPair, MatchSide, ObservableMatchGameState } from "./ObservableMatchGameState";

/**
 * In milliseconds.
 */
const SHOWN = { hint: 1000, wrong: 700 };

interface Judgement {
  onRight(pair: MatchPair): void;
  /** Gets the pair of the item that was chosen on the left. */
  onWrong(pair: MatchPair): void;
}

/** Lets the items of a turn be paired. */
export class MatchDelegate {
  constructor(
    private readonly gameState: ObservableMatchGameState,
    private readonly speaker: Pick<GameSpeaker, "speakTerm" | "speakText" | "readsAloud">,
    private readonly judgement: Judgement,
  ) {}

  /** With an item of each side chosen, they are judged. */
  readonly choose = (side: MatchSide, pair: MatchPair): void => {
    const { gameState } = this;
    const { questionId } = pair;
    if (gameState.checking || gameState.isMatched(side, questionId)) return;
    gameState.toggleChoice(side, questionId);
    // Read after the toggle: a second touch on the left item has emptied `srcId`, so nothing is
    // spoken then.
    const { srcId, descId } = gameState;
    // An item that is only heard is a speaker button.
    if (side === "source" && srcId && (pair.source.isHeard || this.speaker.readsAloud())) this.speak(pair);
    if (srcId && descId) this.judge(this.findPair(srcId), this.findPair(descId));
  };

  /** Shows the partner of the chosen item, or any pair. */
  readonly onChooseHint = (): void => {
    const { gameState } = this;
    const { srcId, descId, hint, hintsByPair, checking } = gameState;
    const ids = this.openPairs
      .map(({ questionId }) => questionId)
      .filter((id) => !gameState.isMatched("target", id));
    // A chosen item decides which pair is shown; with none chosen it is the first open pair in the
    // order of the left column.
    const hintId = ids.find((id) => id === srcId || id === descId) ?? ids[0];
    // While one hint is still shown, another touch costs nothing.
    if (checking || hint <= 0 || gameState.hintId || !hintId) return;
    runInAction(() => {
      gameState.hint--;
      hintsByPair.set(hintId, (hintsByPair.get(hintId) ?? 0) + 1);
      gameState.hintId = hintId;
    });
    this.later(SHOWN.hint, () => {
      gameState.hintId = undefined;
    });
  };

  get openPairs(): MatchPair[] {
    const { gameState } = this;
    return gameState.words.answerArr.filter(({ questionId }) => !gameState.isMatched("source", questionId));
  }

  findPair(id: string): MatchPair | undefined {
    return this.gameState.words.answerArr.find(({ questionId }) => questionId === id);
  }

  private judge(source: MatchPair | undefined, target: MatchPair | undefined): void {
    const { gameState } = this;
    if (!source || !target) return;
    const isRight = this.fits(source, target.target);
    const mark = { isRight, duration: get("timeAniMatching") };
    runInAction(() => {
      gameState.clearChoice();
      // The learner may join a left item to a right item dealt for another pair. The partners are
      // then exchanged, so that the other term can still be solved.
      if (isRight && source !== target) {
        // A meaning of the other term that differs from the one just used up; if it has none, the
        // same text again.
        const [unused = target.target.text] = (target.meanings ?? []).filter(
          (meaning) => !compareText(meaning, target.target.text ?? ""),
        );
        // The item left over keeps its text if it also suits the other term. Otherwise it is
        // rewritten with the unused meaning, or the turn would keep a pair that does not fit.
        const rest = this.fits(target, source.target) ? source.target : { text: unused };
        gameState.changePartners(source, target, rest);
      }
      gameState.marks.source.set(source.questionId, mark);
      // After an exchange the touched right item carries the id of `source`, so a right mark has
      // to go there and not to the old id.
      gameState.marks.target.set(isRight ? source.questionId : target.questionId, mark);
    });
    if (isRight) {
      this.judgement.onRight(source);
      return;
    }
    this.later(SHOWN.wrong, () => {
      // The item may have been judged again within the 700 ms. Only the very mark set here is
      // removed, which works because the maps keep the object itself.
      if (gameState.marks.source.get(source.questionId) === mark)
        gameState.marks.source.delete(source.questionId);
      if (gameState.marks.target.get(target.questionId) === mark)
        gameState.marks.target.delete(target.questionId);
    });
    this.judgement.onWrong(source);
  }

  /** Two terms may share a meaning: either item then belongs to both. */
  private fits({ source, meanings = [] }: MatchPair, target: MatchItem): boolean {
    // Right if the text is among the meanings of the term, or if some pair of this turn was dealt
    // with the same two items.
    return (
      isMeaningOf(target.text ?? "", meanings) ||
      this.gameState.words.answerArr.some(
        (pair) => isSame(pair.source, source) && isSame(pair.target, target),
      )
    );
  }

  private speak(pair: MatchPair): void {
    const { text = "" } = pair.source;
    // Anything but the bare term is read as text, each run of underscores becoming one ellipsis:
    // "a ___ b" is spoken as "a … b".
    if (text === pair.vocabularyTerm) this.speaker.speakTerm(pair);
    else this.speaker.speakText(text.replace(/_+/g, "…"));
  }

  /** Marks of an earlier turn are no longer there to be changed. */
  private later(time: number, change: () => void): void {
    setTimeout(() => runInAction(change), time);
  }
}

/** Nobody hears a capital. */
const isSame = (one: MatchItem, other: MatchItem): boolean =>
  one.image === other.image && (one.isHeard ? compareText : isSameTerm)(one.text ?? "", other.text ?? "");
