const QUOTED = /".*?"/g;
const UNDERLINED = /<u>.*?<\/u>/g;

/**
 * Puts names, which a translator leaves alone, in the place of quoted and underlined parts. `restore` brings the parts
 * back in their order, and answers nothing when the translator has dropped or repeated a name: no part has its place then.
 */
export function protectParts(source: string, quotedName: string, underlinedName: string) {
  const quoted = source.match(QUOTED) ?? [];
  const withoutQuotes = source.replace(QUOTED, quotedName);
  const underlined = withoutQuotes.match(UNDERLINED) ?? [];
  return {
    text: withoutQuotes.replace(UNDERLINED, underlinedName),
    // An underlined part may hold a quoted one.
    restore: (translation: string) =>
      putBack(putBack(translation, underlinedName, underlined), quotedName, quoted),
  };
}

function putBack(text: string | undefined, name: string, parts: readonly string[]): string | undefined {
  if (parts.length === 0) return text;
  const pieces = text?.split(name);
  if (pieces?.length !== parts.length + 1) return undefined;
  return pieces.map((piece, index) => piece + (parts[index] ?? "")).join("");
}
