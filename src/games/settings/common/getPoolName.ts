import { quizStrings } from "../../quiz/quizStrings";

/** What the learner reads for the terms that a quiz draws from. A pool without a name shows its own. */
export function getPoolName(pool: string): string {
  if (pool === "learned" || pool === "active") return quizStrings[pool];
  return pool.charAt(0).toUpperCase() + pool.slice(1);
}
