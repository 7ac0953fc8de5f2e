import type { ChatTurn, Choice } from "../Question";

/** What a question lacks here comes from the lesson's word, as far as its type has a use for it. */
interface ShownQuestion {
  questionType: string;
  word: string;
  question?: string;
  answers?: Choice[];
  video?: { videoId: string; startSec: number; stopSec: number };
  pronuns?: { text: string; audio: string }[];
}

export interface LessonContent {
  name: string;
  /**
   * A row for each word: word | sentence with it | definition | Vietnamese | Chinese | the name of its drawing |
   * the sentence in Vietnamese | in Chinese.
   */
  words: string;
  /** A video of ours to look the words up in. */
  videoId?: string;
  /** How its card shows the video; it plays in the card unless this says otherwise. */
  videoCard?: "video_fast_play" | "video_details";
  page?: string;
  /** More questions to choose an answer for, each presented in its own way. */
  shown?: ShownQuestion[];
  chat?: ChatTurn[];
  talk?: ChatTurn[];
  poll?: { question: string; answers: string[] };
  quiz?: { question: string; answers: Choice[] };
}

export interface UnitContent {
  title: string;
  scene: string;
  lessons: LessonContent[];
}

export interface GroupContent {
  title: string;
  scene: string;
  hasShortCut?: boolean;
  units: UnitContent[];
}

export interface CourseContent {
  id: number;
  title: string;
  description: string;
  scene: string;
  level: string;
  englishLevel: string;
  tags: string[];
  isFeatured?: boolean;
  /** Only a course whose last group ends in an exam gives one. */
  hasCertificate?: boolean;
  /** What learners can do afterwards, in English and Vietnamese. */
  outcome: string[];
  outcomeVi: string[];
  publishedAt: string;
  groups: GroupContent[];
}
