import type { ObservableDefinition } from "./ObservableDefinition";

type Classified = Pick<ObservableDefinition, "extraFields" | "wordClasses">;

/** The word classes of a meaning: as the learner typed them, or else as the dictionary said when it was saved. */
export function getWordClasses({ extraFields, wordClasses }: Classified): readonly string[] {
  const [typed, looked] = [extraFields.wordClass, extraFields.pos].map((entries) =>
    entries.flatMap(([value = ""]) => value || []),
  );
  return [typed, wordClasses, looked].find((classes) => classes?.length) ?? [];
}
