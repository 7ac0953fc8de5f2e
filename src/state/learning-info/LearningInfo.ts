/** What a learner did on one day. Missing numbers count as 0, missing flags as false. */
export interface DailyInfo {
  /** The learning day: "2025-01-31". */
  dayNum: string;
  goalPoint?: number;
  point?: number;
  /** All-time points after the day's latest activity. */
  totalPoint?: number;
  totalLearningTime?: number;
  curStreak?: number;
  lStreak?: number;
  inputLearningTime?: number;
  speakLearningTime?: number;
  writingLearningTime?: number;
  numWords?: number;
  dWords?: number;
  numVideos?: number;
  numGames?: number;
  numLessions?: number;
  numReaders?: number;
  isBonusVideo?: boolean;
  isBonusGame?: boolean;
  isBonusWord?: boolean;
  isBonusLession?: boolean;
  isBonusReader?: boolean;
  /** The day was kept by a streak freeze. */
  isFrozen?: boolean;
  /** The day was missed, and had less than 24 hours: the streak goes on. */
  isShort?: boolean;
  /** Further counters, which are carried along. */
  [key: string]: unknown;
}

export interface UsedFreezes {
  numberUseFrozen: number;
  numFrozen: number;
  curStreak: number;
}

/** What became of the streak on the days that the learner missed. */
export type StreakNews = "lost" | UsedFreezes;

export interface LearningInfo {
  totalPoint: number;
  /** As the server writes it: "2025-01-31 15:05:00+07:00" in the learner's zone, or universal time without one. */
  timeServer: string;
  /** The day whose record the server has not accepted yet. */
  localNeedUpdate: string;
  /** The device's time when the server's was taken. */
  timeLocal: string;
  /** The day of the record last written. */
  day: string;
  /** In points. */
  goal: number;
  curStreak: number;
  lStreak: number;
  totalAddWords: number;
  totalMasters: number;
  totalLesson: number;
  lessonMaster: number;
  totalLearningTime: number;
  /** Streak freezes that the learner holds. */
  frozenGem: number;
  freezeGift: boolean;
  coin: number;
  /** The last day on which the learner is known to have checked in. */
  checkInDay: string;
  /** The day on which the server's state was last taken. */
  checkedDay: string;
  /** Kept until the learner has been told. */
  streakNews: StreakNews | null;
  /** The last day whose goal has been paid. */
  paidDay: string;
  /** Days that reached their goal on this device, and whose coins have not arrived. */
  unpaidDays: string[];
  /** The coins for a goal that the learner has not been shown yet. */
  goalCoin: number;
  /** The levels up to this one have been paid. */
  paidLevel: number;
  /** The learner went to review the app, and the coins for it did not arrive. */
  isReviewUnpaid: boolean;
  /** Of the last days, those that may have had less than 24 hours. */
  shortDays: string[];
  /** Names the purchase of a freeze whose outcome is not known yet. */
  purchaseId: string;
  /** Newest first. */
  dailyInfos: DailyInfo[];
}
