/** What the words of a video are like. */
export interface VideoStatistic {
  /** By word: its class, and how rare it is, from 1 to 5. */
  wordsInfo: Readonly<Record<string, { pos?: string; level?: number } | null>>;
  /** Counts by word class and by frequency, and all of them as `total`. */
  statisticData: { statistic?: Readonly<Record<string, number>> };
}
