import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";

/** The sentence in which a card shows its term; empty when there is none. */
export const getCardExample = ({ extraFields }: ObservableDefinition): string =>
  (extraFields.example[0]?.[0] ?? extraFields.context[0]?.[0] ?? "").trim();
