import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";

/** Writes a field before a text or on a new line after it, and says where its caret then stands. */
export function insertExtraField(
  text: string,
  parseDirection: ExtraFieldDetail["parseDirection"],
  field: string,
  cursor?: number,
): { text: string; cursor: number | undefined } {
  if (parseDirection === "left") return { text: `${field}${text.startsWith(" ") ? "" : " "}${text}`, cursor };
  const base = text.endsWith("\n") ? text : `${text}\n`;
  return { text: base + field, cursor: cursor === undefined ? undefined : base.length + cursor };
}
