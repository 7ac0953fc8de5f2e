import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { MixMode } from "./mixKinds";
import type { TypeMixGame } from "./TypeMixGame";

/** One way to ask for one term. */
export interface ObservableMixGameQuestions {
  vocabulary: GameTerm;
  type: TypeMixGame;
  mode: MixMode;
}
