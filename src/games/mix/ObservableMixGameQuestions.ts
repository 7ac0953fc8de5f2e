import type { TypeMixGame } from "@/core/enums/TypeMixGame";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { MixMode } from "./mixKinds";

/** One way to ask for one term. */
export interface ObservableMixGameQuestions {
  vocabulary: GameTerm;
  type: TypeMixGame;
  mode: MixMode;
}
