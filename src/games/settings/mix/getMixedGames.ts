import type { GlobalData } from "@/core/store/ObservableGlobalVarStore";
import { dataMixGame } from "./dataMixGame";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The kinds of questions in the mixed game, in the order in which they were chosen. */
    selectMixGame?: readonly string[];
  }
}

/** All of them, until the learner has chosen. */
export const getMixedGames = ({ selectMixGame }: GlobalData): readonly string[] =>
  selectMixGame ?? dataMixGame.map(({ id }) => id);
