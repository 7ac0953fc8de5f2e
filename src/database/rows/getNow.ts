/** The current time as rows keep it: whole seconds. */
export const getNow = (): number => Math.floor(Date.now() / 1000);
