/** What tells the lessons apart when they end. */
export interface ReviewLessonRules {
  /** Which grades the list of reviewed terms shows. */
  lessonType: "spaced-repetition" | "writing";
  /** The lesson moves no level, whatever the grades. */
  isOnlyPractice: boolean;
  /** The most that one answer can earn. */
  pointsPerAnswer: number;
  /** What analytics call the lesson when it finishes, if they hear of that, and it and its place when its points are checked. */
  names: { finish?: string; points: string; place?: string };
}
