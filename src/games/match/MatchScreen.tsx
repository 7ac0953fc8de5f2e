/*
 * Defines the match game from the parts in `matchGame` and adds its view: an instruction that fits
 * the turn's kind of pairs, and the answer buttons.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import type { ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import { Instruction } from "@/exercises/stage/Instruction";
import { gameStrings } from "@/state/games/gameStrings";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { matchGame } from "./MatchScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATCH_SCREEN]: SkillGameParams;
  }
}

/** A turn keeps to one kind of pairs. */
function describeTurn({ words }: ObservableMatchGameState): string {
  // One pair speaks for the whole turn. `createPairs` sets `meanings` only where the target is a
  // meaning, so a sentence with its word has neither image nor `meanings` and gets the text for
  // sentences. So does an empty turn.
  const [pair] = words.answerArr;
  if (pair?.target.image) return gameStrings.matchPictures;
  return pair?.meanings ? gameStrings.matchDesc : gameStrings.matchSentences;
}

export const MatchScreenContainer = defineSkillGame({
  ...matchGame,
  playView: ({ screen, delegate, layout }) => (
    <>
      {isLowScreen(layout) ? null : <Instruction text={describeTurn(screen.gameState)} />}
      <MatchAnswerButtons gameState={screen.gameState} board={delegate} />
    </>
  ),
});
