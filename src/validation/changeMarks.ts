/** In place of a field's name: all fields that have no mark of their own. */
export const ALL_FIELDS = "*";
/** In place of a mark: values that a record begins with by itself. They never replace what the server has. */
export const DEFAULT_VALUES = "default";
/** In place of a part's name: the record's own fields. */
export const OWN_PART = "own";

/** The mark of each changed field. */
export type FieldMarks = Record<string, string>;

/**
 * Sent beside a set, a term or the user, for each of its parts. A change keeps its mark through all its tries, so
 * that the server can tell one that it has stored already, whose answer was lost.
 */
export type ChangeMarks = Record<string, FieldMarks | undefined>;

/** The name of a part that is a row of a list: a meaning, or a setting. */
export const getRowPart = (list: "definitions" | "extraData", key: unknown): string => `${list}/${key}`;
