import type { GlobalData } from "@/core/store/ObservableGlobalVarStore";
import type { IconPicture } from "@/core/theme/PictureSource";
import { gameTable } from "@/state/games/gameTable";
import { mixKinds } from "../../mix/mixKinds";

interface MixedGame {
  id: string;
  getName(): string;
  /** What one does in it. */
  getType(): string;
  icon: IconPicture["icon"];
}

/** The kinds of questions that the mixed game can ask. */
export const dataMixGame: readonly MixedGame[] = Object.entries(mixKinds).flatMap(([mode, { id }]) =>
  gameTable
    .filter((game) => game.mode === mode)
    .map(({ getName, getDescription, icon }) => ({ id, getName, getType: getDescription, icon })),
);

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The kinds of questions in the mixed game, in the order in which they were chosen. */
    selectMixGame?: readonly string[];
  }
}

/** All of them, until the learner has chosen. */
export const getMixedGames = ({ selectMixGame }: GlobalData): readonly string[] =>
  selectMixGame ?? dataMixGame.map(({ id }) => id);
