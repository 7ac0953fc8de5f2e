/** The meaning with the note that the app wrote it, as the learner's other devices know it. */
export const withPlatform = (meaning: string): string => `${meaning}\n[platForm: app]`;
