import { type IObservableArray, observable } from "mobx";
import type { TextPiece } from "@/core/text/splitByWord";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { splitLetters } from "@/exercises/letters/splitLetters";
import { getMeanings } from "@/state/terms/meanings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { formatGameTerms, type GameTerm } from "../../framework/fetching/formatGameTerms";
import { getSentences, type Sentence } from "../../framework/texts/getSentences";
import { hideWord } from "../../framework/texts/hideWord";

/** The values of a question's model. */
type AtomQuestion = readonly [
  textWithUnderscores: string,
  answer: string,
  hint: string,
  characterPool: IObservableArray<string>,
];

interface Asked {
  term: GameTerm;
  answer: string;
  letters: string[];
}

const WORD = /[\p{L}\p{M}\p{N}'’-]+/gu;
const FEWEST_LETTERS = 2;
/** Together with at least one letter too many they fit on a shell. */
const MOST_LETTERS = 14;
/** A short word comes with more letters too many, so that it has to be looked for. */
const SMALLEST_POOL = 6;
/** Characters of a sentence that leaves room for the atom. */
const LONGEST_SENTENCE = 100;

const parser = new VocabularyExtraFieldParser();
const escapeGaps = (text: string) => text.replaceAll("_", "\\_");

/** Asks for every term once: short words first, which bring the moves that long ones take. */
export class AtomQuestionIterator {
  private queue: Asked[] = [];
  private current: GameTerm | undefined;
  /** Of all terms so far. The letters too many come from here, and so from the same script. */
  private readonly letters = new Set<string>();

  constructor(terms: readonly SavedTerm[]) {
    this.addVocabulary(terms);
  }

  addVocabulary(terms: readonly SavedTerm[]): void {
    const asked = formatGameTerms(terms).map((term) => {
      // The longest word stands for a phrase.
      const [answer = ""] = (term.wordPhrase.match(WORD) ?? []).sort((a, b) => b.length - a.length);
      return { term, answer, letters: splitLetters(answer).map(({ text }) => text) };
    });
    for (const letter of asked.flatMap(({ letters }) => letters)) this.letters.add(letter);
    const fits = ({ letters: { length } }: Asked) => length >= FEWEST_LETTERS && length <= MOST_LETTERS;
    this.queue = shuffle([...this.queue, ...asked.filter(fits)]).sort(
      (one, other) => one.letters.length - other.letters.length,
    );
  }

  isDone(): boolean {
    return this.queue.length === 0;
  }

  getNumberOfQuestionLeft(): number {
    return this.queue.length;
  }

  /** The term asked for, with its recordings. */
  currentVocabulary(): { vocabularyTerm: string; audio_f?: string; audio_m?: string } | undefined {
    if (!this.current) return undefined;
    const { vocabularyTerm, extraFields } = parser.parse(this.current.vocabularyText);
    const { audio_f, audio_m } = extraFields;
    return { vocabularyTerm, audio_f: audio_f[0]?.[0], audio_m: audio_m[0]?.[0] };
  }

  next(): AtomQuestion {
    const next = this.queue.shift();
    if (!next) throw new Error("There is no question left.");
    const { term, answer, letters } = next;
    this.current = term;
    const sentences = getSentences(term).filter(({ text }) => text.length <= LONGEST_SENTENCE);
    const [meaning = ""] = getMeanings(term);
    const bare = { pieces: [{ text: term.wordPhrase.trim(), isWord: true }], meaning };
    const [sentence = bare] = shuffle<Pick<Sentence, "pieces" | "meaning">>(sentences);
    const hint = hideWord(sentence.meaning, term.wordPhrase);
    const others = shuffle([...this.letters].filter((letter) => !letters.includes(letter)));
    const spare = others.slice(0, Math.max(SMALLEST_POOL - letters.length, 1));
    return [
      this.blankOut(sentence.pieces, term, answer),
      answer,
      hint,
      observable.array([...letters, ...spare]),
    ];
  }

  /** Only the first place is the gap. The others would give the word away. */
  private blankOut(sentence: readonly TextPiece[], term: GameTerm, answer: string): string {
    const start = term.wordPhrase.trim().indexOf(answer);
    const first = sentence.findIndex(({ isWord }) => isWord);
    return sentence
      .map(({ text, isWord }, at) => {
        if (!isWord) return escapeGaps(text);
        const blank = "_".repeat(answer.length);
        const end = text.slice(start + answer.length);
        return (
          escapeGaps(text.slice(0, start)) + (at === first ? blank : escapeGaps(blank)) + escapeGaps(end)
        );
      })
      .join("");
  }
}
