import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { type Game, gameTable, getGame } from "@/state/games/gameTable";
import type { PracticeSkill } from "./skills";

/** By the name that games store. Flashcards, for who has not played yet. */
export const getLastGame = (screenName?: string): Game =>
  gameTable.find((game) => game.mode && game.screenName === screenName) ??
  getGame(ScreenName.SPACED_REPETITION_SCREEN);

const skillNames: Readonly<Record<TypeSkillGame, PracticeSkill>> = {
  [TypeSkillGame.INPUT]: "input",
  [TypeSkillGame.WRITING]: "writing",
  [TypeSkillGame.SPEAKING]: "speaking",
};

/** The skill whose due words the game takes. Nothing for the mixed game, which takes them all. */
export const getPracticeSkill = ({ skill }: Game): PracticeSkill | undefined => skill && skillNames[skill];
