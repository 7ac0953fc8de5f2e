/*
 * Builds the table of the seven proficiency levels. Each entry comes from one factory, which sorts
 * its positional arguments into a nested description and takes the display name from the
 * translated texts, so all entries have the same shape.
 */
import type { colors } from "../theme/colors";
import { levelStrings } from "./levelStrings";

type ColorName = keyof typeof colors.set;

/**
 * `alias` must be a key of the level texts and both colours must be names in `colors.set`, so a
 * misspelled one does not compile. Scores are ranges written as text, not numbers to compare with.
 */
const level = (
  id: number,
  name: string,
  alias: keyof typeof levelStrings,
  [colorForm, colorTo]: [ColorName, ColorName],
  [toeic, toefl]: [string, string],
  knowHow: [string, string],
  familiarWords: [string, string],
) => ({
  id,
  /** In the language of the app. */
  get displayName() {
    // Read at each access, because the table is built once when the module loads: a stored string
    // would keep the language of that moment. Copying a level with a spread fixes the text in the
    // same way.
    return levelStrings[alias];
  },
  name,
  alias,
  colorForm,
  colorTo,
  description: {
    toeic: { name: "TOEIC", score: toeic },
    toefl: { name: "TOEFL", score: toefl },
    knowHow,
    familiarWords,
  },
});

/**
 * Taken from the factory, so a field added there reaches the type by itself.
 */
export type ProficiencyLevel = ReturnType<typeof level>;

/**
 * Runs from lowest to highest with ids 1 to 7, so id 3 stands at index 2. Score ranges adjoin
 * without overlap: TOEIC 250 ends the first level and 251 starts the second.
 */
export const levels: readonly ProficiencyLevel[] = [
  level(
    1,
    "Beginner",
    "beginner",
    ["sunflowerYellow", "sunflowerYellow"],
    ["0-250", "0-36"],
    ["Count to 100", "Introduce yourself"],
    ["Know", "Have"],
  ),
  level(
    2,
    "High Beginner",
    "highBeginner",
    ["yellowishOrange", "yellowishOrange"],
    ["251-350", "37-44"],
    ["Make introductions", "Tell the time and date"],
    ["Accident", "Draw"],
  ),
  level(
    3,
    "Intermediate",
    "intermediate",
    ["slimeGreen", "slimeGreen"],
    ["351-500", "45-55"],
    ["Give basic directions", "Talk about past events"],
    ["Marry", "Hope"],
  ),
  level(
    4,
    "High Intermediate",
    "highIntermediate",
    ["slimeGreen", "slimeGreen"],
    ["501-600", "56-66"],
    ["Give basic advice", "Retell a simple story"],
    ["Refuse", "Recognize"],
  ),
  level(
    5,
    "Low Advanced",
    "lowAdvanced",
    ["brightCyan", "azure"],
    ["601-730", "67-88"],
    ["Make suggestions", "Schedule meetings"],
    ["Satisfy", "Crawl"],
  ),
  level(
    6,
    "Advanced",
    "advanced",
    ["brightCyan", "azure"],
    ["731-850", "89-104"],
    ["Present formal presentations", "Retell complex story"],
    ["Evolve", "Accomplish"],
  ),
  level(
    7,
    "High Advanced",
    "highAdvanced",
    ["tomato", "darkishPink"],
    ["851-990", "105-120"],
    ["Use slang and idioms", "Understand and tell jokes"],
    ["Drift apart", "Vilify"],
  ),
];
