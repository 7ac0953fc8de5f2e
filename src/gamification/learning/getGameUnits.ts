const QUESTIONS_PER_GAME = 20;

/** How many games a play counts as in the day's record, whatever its score. */
export const getGameUnits = (questions: number): number => Math.ceil(questions / QUESTIONS_PER_GAME);
