/** The categories of articles that are written for learners. */
export const newsLevels = ["beginner", "intermediate", "advanced"] as const;
