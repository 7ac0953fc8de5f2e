/** Milliseconds for a recogniser to end once it was told to. Some never report it: then what was heard so far is all. */
export const stopLimit = 5000;
