/** Milliseconds that letters take to their places. */
export const flightTime = 400;
