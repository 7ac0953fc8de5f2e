import type { FullTranslation } from "./FullTranslation";

type Groups = NonNullable<FullTranslation["source"]>["definitions"];

/** The definitions of all groups in one list, each with its word class. */
export const mapDefinitions = (groups: Groups = []) =>
  groups.flatMap(({ type, definitions = [] }) =>
    definitions.map(({ definition, example }) => ({ definition, example, pos: type })),
  );
