import { getFluency } from "@/state/terms/getFluency";

/** The bars that show how well a term is known. A skill has the same colour on every screen. */
export function createFluencyBars(term: Parameters<typeof getFluency>[0]) {
  const { listening = 0, reading = 0, writing = 0 } = getFluency(term);
  return [
    { testID: "LISTENING_FLUENCY", tintColor: "#3FC7D9", value: listening },
    { testID: "READING_FLUENCY", tintColor: "#F89F43", value: reading },
    { testID: "WRITING_FLUENCY", tintColor: "#7367F0", value: writing },
  ] as const;
}
