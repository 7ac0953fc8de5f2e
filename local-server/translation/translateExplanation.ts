import { lazy } from "../dictionary/lazy";
import { learnersDictionary } from "../dictionary/learnersDictionary";
import { joinWords } from "./joinWords";

const byDefinition = lazy(() =>
  Map.groupBy([...learnersDictionary().values()].flat(), ({ definition }) => definition),
);

/** "(noun) a long trip" and "journey: a long trip", as the assistant explains words, or the explanation alone. */
const EXPLANATION = /^(?:\((?<kind>\w+)\) |(?<word>[^:]+): )?(?<definition>.+)$/;
/** Shorter explanations are said in other senses too. */
const FEWEST_WORDS = 4;

/** What the English dictionary explains in many words, the other language says in one. */
export function translateExplanation(text: string, to: "vi" | "zh"): string | undefined {
  const { kind, word, definition = "" } = EXPLANATION.exec(text)?.groups ?? {};
  if (!kind && !word && definition.split(" ").length < FEWEST_WORDS) return undefined;
  const meaning = byDefinition()
    .get(definition)
    ?.find((meaning) => (!kind || meaning.kind === kind) && (!word || meaning.word === word));
  return meaning && (word ? `${word}: ` : "") + joinWords(meaning.translations[to], to);
}
