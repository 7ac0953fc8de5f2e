import { getFluency } from "@/state/terms/getFluency";

const createBar =
  (testID: string, tintColor: string) =>
  (value = 0) => ({ testID, tintColor, value });

/** Makes the bars that show how well a term is known, so that a skill has the same colour on every screen. */
export const TermFluencyFactory = {
  createListeningFluency: createBar("LISTENING_FLUENCY", "#3FC7D9"),
  createReadingFluency: createBar("READING_FLUENCY", "#F89F43"),
  createWritingFluency: createBar("WRITING_FLUENCY", "#7367F0"),

  createAll(term: Parameters<typeof getFluency>[0]) {
    const { listening, reading, writing } = getFluency(term);
    return [
      this.createListeningFluency(listening),
      this.createReadingFluency(reading),
      this.createWritingFluency(writing),
    ] as const;
  },
};
