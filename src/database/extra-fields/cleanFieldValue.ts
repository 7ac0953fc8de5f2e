import { dropLoneBrackets } from "./dropLoneBrackets";

const ADDRESS = /^https?:\/\/\S+$/;

/** The value without what would end its field, or part it into two values. */
export function cleanFieldValue(value: string): string {
  const line = dropLoneBrackets(value.replace(/\s*[\r\n]\s*/g, " "));
  // An address must still lead to the same place.
  return line.replaceAll("|", ADDRESS.test(line) ? "%7C" : "/");
}
