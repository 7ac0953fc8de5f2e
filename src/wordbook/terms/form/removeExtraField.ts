import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";

/** The text without any field of this name. */
export function removeExtraField<Key extends string>(
  text: string,
  name: Key,
  extraFields: ExtraFields<Key>,
): string {
  // Word classes and genders stand in the text without their name.
  const isNamed = text.includes(`[${name}:`);
  const value = extraFields[name][0]?.[0];
  const opening = isNamed ? `[${name}:` : `[${value}]`;
  if (!isNamed && (value === undefined || !text.includes(opening))) return text;
  return text
    .split("\n")
    .flatMap((line) => {
      if (!line.includes(opening)) return [line];
      const rest = cut(line, opening);
      return rest ? [rest] : [];
    })
    .join("\n");
}

/** What else stands on the line: terms from other apps may hold everything on one. */
function cut(line: string, opening: string): string {
  const start = line.indexOf(opening);
  let depth = 0;
  let end = start;
  do {
    if (line[end] === "[") depth++;
    else if (line[end] === "]") depth--;
    end++;
  } while (depth > 0 && end < line.length);
  return [line.slice(0, start).trimEnd(), line.slice(end).trimStart()].filter(Boolean).join(" ");
}
