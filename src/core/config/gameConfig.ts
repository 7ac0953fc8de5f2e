import { styles } from "./styles";

const SECOND = 1000;

/**
 * Points of an answer, and how they fall: the full ones up to `timeMaxPoint`, none at `timePerQuestion`. A day takes
 * 50 points for a question, and a quarter more in a lesson: it refuses games that give more.
 */
const scoring = {
  scorePerWordFirst: 50,
  scorePerWordSecond: 25,
  scorePerFalse: 0.2,
  timeMaxPoint: 10 * SECOND,
  timePerQuestion: 60 * SECOND,
  /** Inside a course lesson: by the number of wrong tries, with a quarter more for a first try. */
  course: { scores: [50, 25, 10, 0], bonus: 0.25, scorePerFalse: 0.2 },
};

const HEART = 3;

/** The first range that holds a percentage gives its grade, so that none falls between two. */
const gradeScale: Readonly<Record<string, readonly [lowest: number, highest: number]>> = {
  A: [90, 100],
  B: [75, 90],
  C: [60, 75],
  D: [40, 60],
  F: [0, 40],
};

/** One section per game. */
export const gameConfig = {
  multi: {
    ...scoring,
    // Picking an answer is easier than writing it.
    scorePerWordFirst: 40,
    scorePerWordSecond: 20,
    heart: HEART,
    backgroundColor: styles.bgPrimaryColor,
    colorTrue: styles.successGreen,
    colorFalse: styles.failRed,
    durationAni: 600,
  },
  match: {
    ...scoring,
    heart: HEART,
    backgroundColor: styles.bgPrimaryColor,
    wordPerTurn: 5,
    MAX_LENGTH_CHAR: 60,
  },
  speak: { ...scoring, heart: HEART, backgroundColor: styles.bgPrimaryColor },
  wordConstructor: {
    ...scoring,
    heart: HEART,
    backgroundColor: styles.bgPrimaryColor,
    MAX_LENGTH_CHAR: 24,
  },
  rearrange: { ...scoring, heart: HEART, backgroundColor: styles.bgPrimaryColor, MAX_LENGTH_CHAR: 120 },
  fillInTheBlank: { ...scoring, heart: HEART, backgroundColor: styles.bgPrimaryColor },
  writing: { ...scoring, maxLevel: 10 },
  speaking: { maxLevel: 10 },
  chatbot: { course: scoring.course },
  contentPage: { course: scoring.course },
  speakFreeStyle: { course: scoring.course },
  flashcardCourse: { course: { scores: [20] } },
  flashcardListening: { score: 20 },
  courseGame: { backgroundColor: styles.bgPrimaryColor, timePerQuestion: 60 * SECOND },
  quiz: {
    gradeScale,
    multipleChoice: { selectableQuizSizes: [5, 10, 15, 20, 30], defaultQuizSize: 10 },
    writing: { selectableQuizSizes: [5, 10, 15, 20, 30], defaultQuizSize: 10 },
  },
  reflex: {
    backgroundColor: styles.bgPrimaryColor,
    fetchTriggerThreshold: 5,
    gradeScale,
    timePerQuestion: 5 * SECOND,
  },
  atom: {
    bottomOffset: 48,
    innerShellDiameter: 170,
    outerShellDiameter: 280,
    originSize: 96,
    // Ten of them fit on the inner shell, and twenty on the outer one.
    particleSize: 44,
    primaryColor: styles.primaryColor,
    secondaryColor: styles.dark.threeBg,
    textColor: styles.white,
    fetchTriggerThreshold: 3,
  },
  /** Seconds of learning time that one round may count at most. */
  maxTime: { atom: 300 },
};
