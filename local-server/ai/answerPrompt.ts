/*
 * Answers the named prompts of the AI screens. Each prompt has an answer made from local sources,
 * and most also say how to put the question to the language model. answerPrompt picks the prompt,
 * asks the model if both sides allow it, and turns to the prompt's own answer when the model
 * fails. The own answers share two helpers: findPhrases looks for runs of words that the
 * dictionary has as one entry, and explainWords defines those phrases and the rarer words.
 */
import nlp from "compromise";
import { languageTable } from "@/core/config/languageTable";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findPlace } from "@/dictionary/sentence/locateWord";
import { rankMeanings } from "@/dictionary/sentence/rankMeanings";
import { findWord, findWords, type Word } from "../dictionary/findWord";
import { getFrequencyLevel, getFrequencyRank } from "../dictionary/frequency";
import type { ServerContext } from "../ServerContext";
import { translateText } from "../translation/translateText";
import { findStructures } from "./findStructures";
import { ModelTranslator } from "./ModelTranslator";

type Input = Record<string, string>;

/**
 * A prompt without a model part goes straight to its answer, as translation does, which chooses a
 * translator for itself.
 */
interface Prompt {
  /** What the language model is told and asked, and what of its answer the app can use. */
  model?: {
    instructions: string;
    /**
     * Without it the question is the input's Text.
     */
    getQuestion?(input: Input): string;
    /**
     * Without it the model's answer is passed on unchanged.
     */
    read?(answer: string, input: Input): string;
  };
  /** The answer of the dictionary. The app takes one that only repeats the text for none. */
  answer(input: Input, context: ServerContext): string | Promise<string>;
}

const TEACHER =
  "You help somebody who learns English. Answer in short, easy English sentences, without Markdown.";
const getText = ({ Text = "" }: Input) => Text;

/** The questions that the app's AI screens ask, by name. */
export const prompts: Readonly<Record<string, Prompt>> = {
  ai_explain_short_term: {
    model: {
      instructions: `${TEACHER} Explain what the text means in its context, without translating it. Then write a line that begins with "Example:" and one new sentence with the text.`,
      getQuestion: ({ Word = "", Context = "" }) => `Text: ${Word}\nContext: ${Context || Word}`,
    },
    answer: ({ Word = "", Context = "" }) => {
      const place = findPlace(Word, Context, { nlp });
      // Gathers the meanings of all matching entries in one list, with kind and signs under the
      // names that are handed to rankMeanings.
      const meanings = findWords(Word).flatMap((word) =>
        word.meanings.map((meaning) => ({ ...meaning, type: meaning.kind, signs: meaning.entry?.signs })),
      );
      // Where the word can't be placed in its context, the dictionary's own order decides.
      const [meaning] = place ? rankMeanings(place, meanings) : meanings;
      // A longer text has no meaning of its own here, so its words are explained, and failing that
      // it is returned as it came.
      if (!meaning) return explainWords(Word) || Word;
      const [example] = meaning.examples;
      return [`(${meaning.kind}) ${meaning.definition}`, example && `Example: ${example}`]
        .filter(Boolean)
        .join("\n");
    },
  },
  ai_explain_make_it_simple: {
    model: {
      instructions: `${TEACHER} Say the text in simpler words. Where it is a single word or phrase, say in a few words what it means. Write nothing else.`,
    },
    answer: ({ Text = "" }) => {
      const word = findWord(Text);
      // A known word that has no commoner synonym comes back unchanged; its words are not
      // explained instead.
      return (word ? findSimplerWord(word) : explainWords(Text)) || Text;
    },
  },
  ai_explain_translate: {
    answer: async ({ Text = "", Language = "" }, { model, translator }) => {
      const code = languageTable.find(({ name }) => name === Language)?.code ?? "";
      // The model takes the place of the context's translator whenever there is one.
      const asked = model ? new ModelTranslator(model) : translator;
      return (await translateText(Text, "en", code, asked)) ?? Text;
    },
  },
  ai_detect_phrase: {
    model: {
      instructions:
        "List the idioms, phrasal verbs and set phrases of the English text, each on a line of its own, exactly as the text writes it. Write nothing else.",
      read: (answer, { Text = "" }) => {
        // Removes list marks such as "1. " or "- " that models put in front.
        const lines = answer.split("\n").map((line) => line.replace(/^[\s\d.*-]+/, "").trim());
        // Keeps only lines that the text really contains, in upper or lower case: for "She gave
        // up." the line "Gave up" stays and "give up" goes.
        return lines.filter((line) => line && Text.toLowerCase().includes(line.toLowerCase())).join("\n");
      },
    },
    answer: ({ Text = "" }) => findPhrases(Text).join("\n"),
  },
  ai_paraphrase: {
    model: { instructions: `${TEACHER} Say the text in other words. Write nothing else.` },
    answer: ({ Text = "" }) => explainWords(Text) || Text,
  },
  ai_advanced_grammar: {
    model: { instructions: `${TEACHER} Explain the grammar of the text in at most four lines.` },
    answer: ({ Text = "" }) => findStructures(Text).join("\n") || Text,
  },
};

/** Asks the language model, if there is one. When it fails, the dictionary still answers. */
export async function answerPrompt(name: string, input: Input, context: ServerContext): Promise<string> {
  const prompt = prompts[name];
  if (!prompt) return "";
  const { model, answer } = prompt;
  if (!model || !context.model) return answer(input, context);
  const { instructions, getQuestion = getText, read } = model;
  // Every failure, a busy service included, becomes undefined and leads to the dictionary.
  const found = await context.model.ask(instructions, getQuestion(input)).catch(() => undefined);
  // An empty string from read is a result too and stays empty, because ?? gives way only to null
  // and undefined.
  return found === undefined ? answer(input, context) : (read?.(found, input) ?? found);
}

/** The commonest one of like meaning. */
function findSimplerWord({ text, meanings }: Word): string | undefined {
  // The word stands first and the sort is stable, so a synonym of equal rank doesn't replace it.
  const words = [text, ...meanings.flatMap(({ synonyms }) => synonyms)];
  const [simplest] = words.sort((one, other) => getFrequencyRank(one) - getFrequencyRank(other));
  return simplest === text ? undefined : simplest;
}

const longestPhrase = 5;
/** Learners know more frequent words. */
const HARD_LEVEL = 4;
const MOST_WORDS = 6;

/** Says what the phrases and the rarer words of the text mean, each on a line of its own. */
function explainWords(text: string): string {
  const words = text.match(/[\p{L}'’-]+/gu) ?? [];
  // A word without a level counts as level 5 and so as hard. Words with a capital are skipped,
  // which leaves out names but also the first word of a sentence.
  const hard = words.filter(
    (word) => (getFrequencyLevel(word) ?? 5) >= HARD_LEVEL && word === word.toLowerCase(),
  );
  // Phrases go first, so they survive the cut to six lines.
  const lines = [...new Set([...findPhrases(text), ...hard])].flatMap((word) => {
    const found = findWord(word);
    return found?.meanings[0] ? [`${found.text}: ${found.meanings[0].definition}`] : [];
  });
  // Different forms can lead to one entry: "gave up" and "give up" both give the line for "give
  // up", which is kept once.
  return [...new Set(lines)].slice(0, MOST_WORDS).join("\n");
}

/** Runs of words that the dictionary knows as one, as the text writes them; the longest wins. */
function findPhrases(text: string): string[] {
  const phrases = new Set<string>();
  // Splitting at punctuation keeps a phrase from reaching across a comma or into the next
  // sentence.
  for (const sentence of text.split(/[.!?,;:\n]+/)) {
    const words = sentence.match(/[\p{L}'’-]+/gu) ?? [];
    for (let start = 0; start < words.length; start++) {
      // Runs from five words down to two, so "put up with" is found before "put up" is tried.
      for (let length = Math.min(longestPhrase, words.length - start); length > 1; length--) {
        const [first = "", ...rest] = words.slice(start, start + length);
        // Only the first word is also tried in its base forms, which turns "gave up" into "give
        // up".
        const forms = [first.toLowerCase(), ...getPossibleBases(first.toLowerCase())];
        // The entry found must itself contain a space, so a run that leads to a single word is no
        // phrase.
        if (!forms.some((form) => findWord([form, ...rest].join(" "))?.text.includes(" "))) continue;
        phrases.add([first, ...rest].join(" "));
        // Moves on to the phrase's last word, and the loop then steps past it. In "We put up with
        // the noise" the match at 1 has length 3, so start becomes 3 and the search resumes at 4,
        // "the".
        start += length - 1;
        break;
      }
    }
  }
  return [...phrases];
}
