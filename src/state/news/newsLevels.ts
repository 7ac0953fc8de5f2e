/** The categories of articles that are written for learners. */
export const newsLevels = ["beginner", "intermediate", "advanced"] as const;

type NewsLevel = (typeof newsLevels)[number];

/** Levels stand among the topics of an article. */
export const isNewsLevel = (alias: string): boolean => newsLevels.some((level) => level === alias);

/** The seven levels of a learner on the three of the articles. */
export const toNewsLevel = (level: number): NewsLevel =>
  newsLevels[Math.min(Math.floor((level - 1) / 2), 2)] ?? newsLevels[0];
