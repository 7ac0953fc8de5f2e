import type { ChatTurn, Choice } from "../Question";

export interface LessonContent {
  name: string;
  /** A row for each word: word | sentence with it | definition | Vietnamese | Chinese | what a picture shows. */
  words: string;
  /** A video of ours to look the words up in. */
  videoId?: string;
  page?: string;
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
