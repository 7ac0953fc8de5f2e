/*
 * Answers a learner's question about a word from the dictionary alone. The messages are cut into
 * the learner's questions, and the newest is searched for a word, in quotation marks or in the
 * usual place of a question pattern. What remains of the question then tells two things: the wish
 * (examples, forms, similar words or else an explanation) and the language to answer in. A
 * question with a wish but no word borrows the word of an earlier one. Where no word is found the
 * result is undefined, and callers can use getHelp instead.
 */
import { findSpokenLanguage } from "@/state/speech/findSpokenLanguage";
import { findWord, getForms, type Word } from "../dictionary/findWord";
import { getEnglish } from "../translation/getTranslations";
import { joinWords } from "../translation/joinWords";
import type { TranslatedText } from "../translation/readTexts";
import { answerTexts } from "./answerTexts";
import type { Message } from "./LanguageModel";

type Language = keyof TranslatedText;
const languages: readonly Language[] = ["vi", "zh", "en"];

/**
 * Single quotation marks are left out because they look like apostrophes; findUnquoted deals with
 * them.
 */
const QUOTED = /["“”«»「『]([^"“”«»」』]+)["“”«»」』]/;
const WORD = "(?:the |a |an )?(?:word |phrase |verb |noun )?(?:of |for |with )?";
/** What stands around the word that is asked about, where it has no quotation marks. */
const QUESTIONS: readonly RegExp[] = [
  new RegExp(`\\bwhat(?: does|'s| is) ${WORD}(.+?)(?: mean)?$`, "i"),
  new RegExp(
    `\\b(?:meaning|definition|examples?|synonyms?|forms?|past|tense|plural) (?:of|for|with) ${WORD}(.+)$`,
    "i",
  ),
  new RegExp(`\\b(?:explain|define) ${WORD}(.+)$`, "i"),
  new RegExp(`\\bwords? (?:for|like) ${WORD}(.+)$`, "i"),
  new RegExp(`\\bhow (?:to|(?:do|can|should) (?:i|you)) use ${WORD}(.+?)(?: in a sentence)?$`, "i"),
  /\bhow (?:do|can) (?:i|you) say (.+) in english$/i,
  /^(?:từ )?(.+?) (?:trong )?tiếng anh /i,
  /^(.+?)(?:用|的)?英[语文]/,
  /(?<!\p{L})(?:từ |chữ )?([a-z][a-z' -]*?) (?:có )?(?:nghĩa )?là gì/iu,
  /(?:của|với|cho|thích|về) (?:từ |cụm từ )?([a-z][a-z' -]*?)(?: là gì)?$/i,
  /([a-z][a-z' -]*?)\s*(?:这个词)?(?:是什么意思|什么意思|的|怎么用)/i,
  /(?:解释|用)(?:一下)?\s*([a-z][a-z' -]*)/i,
];

/**
 * Tested in the order examples, forms, similar, so a question that fits two gets the earlier one.
 */
const WISHES = {
  examples: /\bexamples?\b|in a sentence|ví dụ|đặt câu|cách dùng|例|造句|怎么用/i,
  forms: /\bforms?\b|\btense\b|\bplural\b|\bpast\b|dạng|quá khứ|số nhiều|过去|复数|形式|变化/i,
  similar:
    /synonym|similar|\bwords?(?: are)? like\b|another word|other words?|same meaning|(đồng|gần) nghĩa|[同近]义/i,
};

/** A longer text asks about more than a word. */
const LONGEST_QUESTION = 200;
const MOST_EXAMPLES = 5;
const MOST_MEANINGS = 3;

/** What the dictionary says to the last question, in its language; nothing where it has no answer. */
export function answerFromDictionary(
  messages: readonly Message[],
): { text: string; language: Language } | undefined {
  // Newest first, so the first entry is the question to answer and a later search meets the most
  // recent word before older ones.
  const questions = messages.flatMap(readQuestions).reverse();
  const [question = ""] = questions;
  const subject = findSubject(question);
  // The word itself must not count as a wish: in "What does “example” mean?" only "What does “”
  // mean?" is tested, and the word is explained.
  const rest = question.replace(subject?.asked ?? "", "");
  const wish = (["examples", "forms", "similar"] as const).find((name) => WISHES[name].test(rest));
  // "Give me another example" goes on with the word before.
  const { word, isEnglish } = subject ?? (wish && questions.map(findSubject).find(Boolean)) ?? {};
  if (!word) return undefined;
  // Judged without the English word, which would blur the language of a Vietnamese or Chinese
  // question. A question that is nothing but the word is judged whole.
  const language = readLanguage(rest.trim() || question);
  const list = { examples: listExamples, forms: listForms, similar: listSimilar };
  const text = (wish ? list[wish] : explain)(word, language);
  // When the learner asked with a word of their own language, the English word goes on top: 谢谢
  // gives "thanks" and then its explanation.
  return { text: isEnglish ? text : `${word.text}\n${text}`, language };
}

/**
 * Gives up to three meanings and one example. A meaning without an entry has no translation, so
 * its English definition is used in every language.
 */
function explain({ meanings }: Word, language: Language): string {
  const explanations = meanings
    .slice(0, MOST_MEANINGS)
    .map(({ kind, definition, entry }) =>
      language === "en" || !entry
        ? `(${kind}) ${definition}`
        : joinWords(entry.translations[language], language),
    );
  // Searches all meanings, so the example may belong to one beyond the three explained.
  const [example] = getExamples(meanings, language);
  return [...explanations, ...(example ? [answerTexts.example[language], example] : [])].join("\n");
}

const listExamples = ({ meanings }: Word, language: Language): string =>
  [answerTexts.examples[language], ...getExamples(meanings, language).slice(0, MOST_EXAMPLES)].join("\n");

/**
 * Takes the first example of each meaning, with its translation on the next line if there is one.
 * A meaning without examples adds nothing.
 */
const getExamples = (meanings: Word["meanings"], language: Language): string[] =>
  meanings.flatMap(({ examples: [example], entry }) => {
    const translation = language === "en" ? undefined : entry?.exampleTranslation[language];
    return example ? [[example, translation].filter(Boolean).join("\n")] : [];
  });

/** What is said where the dictionary has no answer. */
export const getHelp = (messages: readonly Message[]): string =>
  answerTexts.help[readLanguage(messages.flatMap(readQuestions).at(-1) ?? "")];

/** The app sends what was said before as a script. */
function readQuestions({ role, content }: Message): string[] {
  if (role !== "user") return [];
  // Splitting before each speaker keeps replies of several lines whole. "Learner: A\nTeacher:
  // B\nLearner: C" becomes three parts, the Teacher's is dropped, and "A" and "C" remain. A
  // message without speakers is one question.
  const lines = content.split(/^(?=(?:Teacher|Learner): )/m).filter((line) => !line.startsWith("Teacher: "));
  return lines.map((line) => line.replace("Learner: ", "").trim());
}

interface Subject {
  asked: string;
  word: Word;
  /** Otherwise the learner looks for the English word. */
  isEnglish: boolean;
}

function findSubject(question: string): Subject | undefined {
  const quoted = QUOTED.exec(question)?.[1];
  // A quoted text is the sole candidate, whatever its length; without one, a question of 200
  // characters or more is not searched.
  const candidates = quoted ? [quoted] : question.length < LONGEST_QUESTION ? findUnquoted(question) : [];
  for (const asked of candidates) {
    // Vietnamese is tried before Chinese, and the first translation found is taken.
    const [english] = ["vi", "zh"].flatMap(
      (from) => getEnglish(asked, from)[0]?.translations?.[0]?.[0] ?? [],
    );
    // An English entry wins over a translation, so a spelling that exists in both languages is
    // read as English.
    const own = findWord(asked);
    const word = own ?? (english ? findWord(english) : undefined);
    if (word) return { asked, word, isEnglish: own !== undefined };
  }
  return undefined;
}

/** What a question without quotation marks may be about: all of it, or what stands where a word is asked about. */
function findUnquoted(question: string): string[] {
  // Turns curly apostrophes straight, then removes those that open or close a word: "What does
  // 'get up' mean?" loses both marks, while "What's" keeps its own.
  const plain = question.replace(/[’‘]/g, "'").replace(/(?<!\S)'|'(?![^\s.!?])/g, "");
  const sentences = plain.split(/[.!?。！？]+/).flatMap((sentence) => sentence.trim() || []);
  // The whole text comes first, so a bare "deadline?" is looked up as "deadline". The patterns may
  // catch too much: "What's the past tense of go" yields "past tense of go" and then "go", and
  // findSubject takes the first that is known.
  return [
    sentences.length === 1 ? sentences.join() : plain,
    ...sentences.flatMap((sentence) => QUESTIONS.flatMap((pattern) => pattern.exec(sentence)?.[1] ?? [])),
  ];
}

const readLanguage = (text: string): Language =>
  languages.find((language) => language === findSpokenLanguage(text, languages)) ?? "en";

function listForms(word: Word, language: Language): string {
  // Empty forms, repeats and forms equal to the word are dropped; the word is then put in front
  // once.
  const forms = [...new Set(Object.values(getForms(word)).filter((form) => form && form !== word.text))];
  return forms.length > 0
    ? `${answerTexts.forms[language]}\n${[word.text, ...forms].join(", ")}`
    : answerTexts.noForms[language];
}

function listSimilar({ meanings }: Word, language: Language): string {
  // Synonyms of all meanings are merged, each named once in the order of the meanings.
  const words = [...new Set(meanings.flatMap(({ synonyms }) => synonyms))];
  return words.length > 0
    ? `${answerTexts.similar[language]}\n${words.join(", ")}`
    : answerTexts.noSimilar[language];
}
