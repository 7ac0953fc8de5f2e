import { redact } from "../utils/redact";

const MAX_LENGTH = 8000;
const EMAIL = /[\w.+-]{1,64}@[\w-]+(\.[\w-]+)+/g;
/** Ids of learners and installations, which also stand in the names of files and stored values. */
const ID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}|(?<![\da-f])[\da-f]{24}(?![\da-f])/gi;

const clean = (text: string) =>
  redact(text.slice(0, MAX_LENGTH)).replace(EMAIL, "[removed]").replace(ID, "[removed]");

/** What went wrong and where, without anything that tells who met it. */
export function describeFailure(failure: unknown, place: string) {
  const isError = failure instanceof Error;
  const isRecord = !isError && typeof failure === "object";
  return {
    message: clean(isRecord ? JSON.stringify(redact(failure), skipRepeats()) : String(failure)),
    stack: clean((isError && failure.stack) || ""),
    place: clean(place),
  };
}

/** What is thrown may contain itself. */
function skipRepeats() {
  const seen = new Set<unknown>();
  return (_: string, value: unknown) => {
    if (typeof value !== "object" || value === null) return value;
    if (seen.has(value)) return undefined;
    seen.add(value);
    return value;
  };
}
