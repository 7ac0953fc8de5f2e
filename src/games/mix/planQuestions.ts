import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { shuffle } from "@/core/utils/shuffle";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { type MixMode, mixKinds } from "./mixKinds";
import type { ObservableMixGameQuestions } from "./ObservableMixGameQuestions";
import { TypeMixGame } from "./TypeMixGame";

const { MULTIPLE_CHOICE, WORD_CONSTRUCTOR, FILL_IN_THE_BLANK, SPEAK } = ModeMixGame;

/** Asks for every term once in each of the chosen kinds, all in one random order. */
export function planQuestions(
  terms: readonly GameTerm[],
  kinds: readonly string[],
): ObservableMixGameQuestions[] {
  const isChosen = (mode: MixMode) => kinds.includes(mixKinds[mode].id);
  return shuffle(
    terms.flatMap((vocabulary) => {
      const isShort = vocabulary.wordPhrase.length <= config.wordConstructor.MAX_LENGTH_CHAR;
      // No two questions on a term show it in the same way.
      const types = shuffle([TypeMixGame.DEFINITION, TypeMixGame.QUESTION, TypeMixGame.VIDEO]);
      const written = [MULTIPLE_CHOICE, WORD_CONSTRUCTOR, FILL_IN_THE_BLANK] as const;
      return [
        ...written.map((mode, index) => ({ vocabulary, mode, type: types[index]! })),
        { vocabulary, mode: SPEAK, type: TypeMixGame.SPEAK } as const,
      ].filter(({ mode }) => isChosen(mode) && (mode !== WORD_CONSTRUCTOR || isShort));
    }),
  );
}
