/*
 * Turns units of the courses into word books for the library. Each row of themes names a unit, the
 * title its book gets and a drawing; the unit is looked up by its exact title, so a row that
 * matches no unit yields no book and no error. The word rows of the unit's lessons become terms,
 * whose word class is worked out from their texts. Books come out in the order of the themes, not
 * of the courses.
 */
import { WordClass } from "@/core/enums/WordClass";
import { courses, getUnits, splitRows } from "../courses/catalogue";
import type { CourseContent, UnitContent } from "../courses/content/CourseContent";
import { readMeanings } from "../dictionary/learnersDictionary";
import type { LibrarySet } from "./publicSets";

/** The units of the courses whose words are useful by themselves: unit | title of the word book | its drawing. */
const themes = `
  My family | My family | baby
  Numbers and dates | Numbers and dates | keycap 7
  Where I live | House and home | house
  What time is it? | The time of day | alarm clock
  Before I go out | My morning | sunrise
  My week | My week | calendar
  Back home | Rooms and housework | broom
  Look out the window | The weather | sun behind cloud
  What should I wear? | Clothes | t shirt
  Finding your way | Finding your way | compass
  All kinds of stores | Stores and shopping | shopping bags
  Something to wear | Sizes and warm clothes | scarf
  Your money | Paying and saving | money with wings
  At the post office | At the post office | package
  At the hairdresser's | At the hairdresser's | scissors
  From head to toe | The body | leg
  At the doctor's | At the doctor's | stethoscope
  Good night | Sleep well | sleeping face
  On your plate | Eating well | fork and knife with plate
  Get moving | Sports and exercise | trophy
  How do you feel? | Feelings | smiling face with hearts
  Just for fun | Hobbies and games | game die
  Movies and music | Movies and music | clapper board
  Stay in touch | Messages and news | speech balloon
  Let's celebrate! | Parties and good wishes | party popper
  The search | Renting a home | key
  Moving in | Moving in | package
  Furniture | Furniture | couch and lamp
  Music on, sleeves up | Housework | soap
  Something is dripping | Repairs at home | wrench
  The people next door | Good neighbors | houses
  Your story on paper | Applying for a job | page facing up
  The interview | The job interview | briefcase
  Emails | Writing emails | e mail
  Phone calls | Phone calls | telephone receiver
  Behind the headlines | In the newspaper | newspaper
  Weather and climate | Weather and climate | tornado
  Bright ideas | Inventions | light bulb
  City life | City life | cityscape
  The sports page | Sports news | soccer ball
  The story in numbers | Talking about numbers | chart increasing
  At the bank | At the bank | bank
  Before you sign | Contracts | writing hand
  Buying and complaining | Buying and complaining | shopping cart
  Small but mine | Your own business | department store
  Idioms worth knowing | Ten idioms | shortcake
  Small words, big difference | Ten phrasal verbs | puzzle piece
  Short answers | Short answers | speech balloon
  Slang that lasts | Everyday slang | smiling face with sunglasses
  In front of the room | Giving a talk | microphone
  Build your case | Arguing your case | balance scale
  Meet in the middle | Negotiating | handshake
  How sure are you? | How sure are you? | thinking face
  With a wink | Humor and irony | winking face
  Portraits | Describing people | artist palette
  Postcards | Describing places | camera
  Page and screen | Books and movies | popcorn
`;

/** By the levels of courses. */
const difficulties = ["beginner", "beginner", "intermediate", "intermediate", "advanced", "advanced"];

/** The words of the courses as word books, theme by theme. */
export const createCourseSets = (): LibrarySet[] =>
  splitRows(themes).flatMap(([unitTitle, title, picture]) =>
    courses.flatMap((course) =>
      getUnits(course)
        .filter((unit) => unit.title === unitTitle)
        .map((unit) => createSet(course, unit, title, picture)),
    ),
  );

/**
 * The apostrophe goes before the letters are matched, so "At the doctor's" becomes
 * "at-the-doctors" and not "at-the-doctor-s". A course of level 3 reads difficulties[2],
 * "intermediate"; a level outside 1 to 6, or one that is no number, falls back to "advanced". The
 * second column of a word row is skipped.
 */
const createSet = (course: CourseContent, unit: UnitContent, title: string, picture: string): LibrarySet => ({
  id:
    title
      .toLowerCase()
      .replaceAll("'", "")
      .match(/[a-z]+/g)
      ?.join("-") ?? "",
  title,
  subtitle: `From the course “${course.title}”`,
  difficulty: difficulties[Number(course.level) - 1] ?? "advanced",
  tags: course.tags,
  picture,
  terms: unit.lessons.flatMap(({ words }) =>
    splitRows(words).map(([text, , meaning, vi, zh, drawing]) => ({
      text,
      wordClass: findWordClass(text, meaning, zh),
      meaning,
      vi,
      zh,
      drawing,
    })),
  ),
});

/**
 * Keyed by the dictionary's names of word kinds. A kind that is not listed gives undefined, which
 * lets findWordClass fall back.
 */
const wordClasses: Readonly<Record<string, WordClass | undefined>> = {
  noun: WordClass.NOUN,
  verb: WordClass.VERB,
  adjective: WordClass.ADJECTIVE,
  adverb: WordClass.ADVERB,
  preposition: WordClass.PREPOSITION,
  pronoun: WordClass.PRONOUN,
};

/** "Look after" belongs together, while "break the ice" is a picture and "fall asleep" just a verb with its company. */
const particles =
  /\b(after|along|around|away|back|down|in|into|off|on|out|over|through|to|together|up|with)$/;
/**
 * The word boundaries keep "an" from matching inside "hand".
 */
const articles = /\b(an?|it|the)\b/;

/** The explanation and the translation tell it; only where they don't, the dictionary does. */
function findWordClass(text: string, meaning: string, zh: string): WordClass {
  // A space is all that makes a phrase here; a hyphenated word counts as a single word.
  const isPhrase = text.includes(" ");
  // An explanation that starts with "to " marks a verb, and this branch returns in any case, so
  // verbs never reach the dictionary.
  if (meaning.startsWith("to ")) {
    // Has to come before the particles: "get it together" ends in one, but its "it" makes it an
    // idiom.
    if (isPhrase && articles.test(text)) return WordClass.IDIOM;
    // "look after" ends in a particle and is a phrasal verb; "fall asleep" does not and stays a
    // verb.
    return isPhrase && particles.test(text) ? WordClass.PHRASAL_VERB : WordClass.VERB;
  }
  // Chinese adjectives are commonly written with this ending, as in "野生的" for "wild".
  if (zh.endsWith("的")) return WordClass.ADJECTIVE;
  // "a place to sleep" explains a noun, while "a friendly way to say goodbye" explains an
  // expression, so the latter goes on to the dictionary.
  if (/^(an?|the|somebody|something) /.test(meaning) && !meaning.includes(" way to ")) return WordClass.NOUN;
  const meanings = readMeanings(text);
  // Picks the meaning that shares a Chinese translation with the term, since a word such as
  // "watch" can be of several kinds.
  const same = meanings.find(({ translations }) => translations.zh.some((word) => zh.includes(word)));
  // Without a shared translation the first meaning decides. If the dictionary has no entry, or a
  // kind not listed above, a phrase becomes an idiom and a single word a noun.
  return wordClasses[(same ?? meanings[0])?.kind ?? ""] ?? (isPhrase ? WordClass.IDIOM : WordClass.NOUN);
}
