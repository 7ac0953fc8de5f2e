/** Answers after so many milliseconds. */
export const sleep = (time: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, time));
