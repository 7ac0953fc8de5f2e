import { getSigns } from "./getSigns";

/** A list as the language of the app writes it. */
export const joinTexts = (texts: readonly string[]): string => texts.join(getSigns().comma);
