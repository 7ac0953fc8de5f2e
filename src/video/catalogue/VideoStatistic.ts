/** What the words of a video are like. */
export interface VideoStatistic {
  wordsInfo: Readonly<Record<string, unknown>>;
  /** Counts by word class and by frequency, and all of them as `total`. */
  statisticData: { statistic?: Readonly<Record<string, number>> };
}
