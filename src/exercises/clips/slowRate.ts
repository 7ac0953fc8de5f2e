/** The pace at which a game's video can be followed word by word. */
export const SLOW_RATE = 0.75;
