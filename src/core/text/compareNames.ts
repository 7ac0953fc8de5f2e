/** The order of names that learners give: without regard to capitals, and "Unit 2" before "Unit 10". */
export const compareNames = (first: string, second: string): number =>
  first.localeCompare(second, undefined, { sensitivity: "base", numeric: true });
