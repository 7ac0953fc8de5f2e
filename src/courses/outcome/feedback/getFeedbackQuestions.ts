import { outcomeStrings } from "../outcomeStrings";

export interface FeedbackQuestion {
  text: string;
  /** To choose from; without them the learner writes. */
  options?: readonly { value: string; text: string }[];
}

/** The field of the web form that takes the answer to each question, in the same order. */
export const FEEDBACK_KEYS = ["entry.569826096", "entry.1477903126", "entry.2005620554"];

/** What learners are asked about a course. The authors read the values, whatever the learner's language. */
export const getFeedbackQuestions = (): FeedbackQuestion[] => [
  {
    text: outcomeStrings.likedCourse,
    options: [
      { value: "Loved it", text: outcomeStrings.lovedIt },
      { value: "It was good", text: outcomeStrings.itWasGood },
      { value: "It was all right", text: outcomeStrings.itWasOkay },
      { value: "Not for me", text: outcomeStrings.notForMe },
    ],
  },
  {
    text: outcomeStrings.howHard,
    options: [
      { value: "Too easy", text: outcomeStrings.tooEasy },
      { value: "Just right", text: outcomeStrings.justRight },
      { value: "Too hard", text: outcomeStrings.tooHard },
    ],
  },
  { text: outcomeStrings.whatToImprove },
];
