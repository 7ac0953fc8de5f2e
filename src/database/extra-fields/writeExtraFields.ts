import { cleanFieldValue } from "./cleanFieldValue";
import type { ExtraFieldDetail } from "./ExtraFieldDetail";

/**
 * The plain text with fields from outside around it. A field without a value (undefined) is left out; an empty one is
 * written, for the learner to fill in.
 */
export const writeExtraFields = <Key extends string>(
  plainText: string,
  details: ReadonlyMap<Key, ExtraFieldDetail>,
  getValue: (key: Key) => string | undefined,
): string =>
  joinExtraFields(plainText, details, (key) => {
    const value = getValue(key);
    return value === undefined ? undefined : cleanFieldValue(value);
  });

/** The same for values that are known to fit into a field, which stay as they are. */
export function joinExtraFields<Key extends string>(
  plainText: string,
  details: ReadonlyMap<Key, ExtraFieldDetail>,
  getValue: (key: Key) => string | undefined,
): string {
  let text = plainText;
  for (const [key, { parseDirection, templateName }] of details) {
    const value = getValue(key);
    if (value === undefined || (!value && templateName === undefined)) continue;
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
