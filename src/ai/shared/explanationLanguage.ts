/** In which the AI explains, whatever language is learned. */
export const EXPLANATION_LANGUAGE = "en";
