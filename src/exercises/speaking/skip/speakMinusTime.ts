/** For how many minutes a learner who can't speak now is not asked to. */
export const speakMinusTime = 15;
