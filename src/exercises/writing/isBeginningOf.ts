/** Whether the term begins with what was typed, whatever its capitals and the blanks around it. */
export const isBeginningOf = (term: string, typed: string): boolean =>
  term.trim().toLowerCase().startsWith(typed.trim().toLowerCase());
