import { cleanFieldValue } from "./cleanFieldValue";
import type { ExtraFieldDetail } from "./ExtraFieldDetail";

/**
 * The plain text with its fields around it. A field without a value (undefined) is left out; an empty one is
 * written, for the learner to fill in.
 */
export function writeExtraFields<Key extends string>(
  plainText: string,
  details: ReadonlyMap<Key, ExtraFieldDetail>,
  getValue: (key: Key) => string | undefined,
): string {
  let text = plainText;
  for (const [key, { parseDirection, templateName }] of details) {
    const given = getValue(key);
    if (given === undefined) continue;
    const value = cleanFieldValue(given);
    if (!value && templateName === undefined) continue;
    if (parseDirection === "left") {
      const field = value.startsWith("[") ? value : `[${value}]`;
      text = text.startsWith(" ") ? field + text : `${field} ${text}`;
    } else if (text) {
      const field = templateName === undefined ? value : `${key}: ${value}`;
      text = `${text}${text.endsWith("\n") ? "" : "\n"}[${field}]`;
    }
  }
  return text;
}
