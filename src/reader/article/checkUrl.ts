const simplify = (address = "") =>
  address
    .trim()
    .replace(/^https?:\/\/(www\.)?/i, "")
    .replace(/#.*$/, "")
    .replace(/\/$/, "");

/** Whether two addresses lead to the same page. */
export const checkUrl = (first?: string | null, second?: string | null): boolean =>
  Boolean(first && second) && simplify(first ?? "") === simplify(second ?? "");
