import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";

/**
 * The text with the given plain text and the first value of each field. A field that the old text had without a
 * value stays, for the learner to fill in.
 */
export function rewriteText<Key extends string>(
  plainText: string,
  details: ReadonlyMap<Key, ExtraFieldDetail>,
  oldText: string,
  extraFields: ExtraFields<Key>,
): string {
  return writeExtraFields(
    plainText,
    details,
    (key) => extraFields[key][0]?.[0] || (oldText.includes(`[${key}:`) ? "" : undefined),
  );
}
