/*
 * Takes the tuple of a plain skill game and puts a fresh word hunt state in fifth place, as the
 * spoken model's constructor expects.
 */
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import type { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import { getSkillScreenValues } from "./getSkillScreenValues";

/** As `getSkillScreenValues`, for the games that read terms aloud. */
export function getSpokenScreenValues<GameState extends object, GameStats extends object>(
  ...given: Parameters<typeof getSkillScreenValues<GameState, GameStats>>
): ConstructorParameters<typeof ObservableSpokenGameScreen<GameState, GameStats>> {
  // The first four are named just to find that place; a value added before the game state would
  // shift the split.
  const [terms, grades, categories, gameState, ...rest] = getSkillScreenValues(...given);
  return [terms, grades, categories, gameState, new ObservableWordHuntState(), ...rest];
}
