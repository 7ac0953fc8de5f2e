import { styles } from "../config/styles";

const level = (
  id: number,
  name: string,
  alias: string,
  [colorForm, colorTo]: [string, string],
  [toeic, toefl]: [string, string],
  knowHow: [string, string],
  familiarWords: [string, string],
) => ({
  id,
  displayName: name,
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

export type ProficiencyLevel = ReturnType<typeof level>;

export const levels: readonly ProficiencyLevel[] = [
  level(
    1,
    "Beginner",
    "beginner",
    ["#8F6400", "#8F6400"],
    ["0-250", "0-36"],
    ["Count to 100", "Introduce yourself"],
    ["Know", "Have"],
  ),
  level(
    2,
    "High Beginner",
    "highBeginner",
    ["#B4560E", "#B4560E"],
    ["251-350", "37-44"],
    ["Make introductions", "Tell the time and date"],
    ["Accident", "Draw"],
  ),
  level(
    3,
    "Intermediate",
    "intermediate",
    ["#4B7F12", "#4B7F12"],
    ["351-500", "45-55"],
    ["Give basic directions", "Talk about past events"],
    ["Marry", "Hope"],
  ),
  level(
    4,
    "High Intermediate",
    "highIntermediate",
    ["#4B7F12", "#4B7F12"],
    ["501-600", "56-66"],
    ["Give basic advice", "Retell a simple story"],
    ["Refuse", "Recognize"],
  ),
  level(
    5,
    "Low Advanced",
    "lowAdvanced",
    ["#0C7D96", styles.azure],
    ["601-730", "67-88"],
    ["Make suggestions", "Schedule meetings"],
    ["Satisfy", "Crawl"],
  ),
  level(
    6,
    "Advanced",
    "advanced",
    ["#0C7D96", styles.azure],
    ["731-850", "89-104"],
    ["Present formal presentations", "Retell complex story"],
    ["Evolve", "Accomplish"],
  ),
  level(
    7,
    "High Advanced",
    "highAdvanced",
    ["#D0402F", "#B3265E"],
    ["851-990", "105-120"],
    ["Use slang and idioms", "Understand and tell jokes"],
    ["Drift apart", "Vilify"],
  ),
];
