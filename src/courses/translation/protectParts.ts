const QUOTED = /".*?"/g;
const UNDERLINED = /<u>.*?<\/u>/g;

/**
 * Puts names, which a translator leaves alone, in the place of quoted and underlined parts. `restore` brings the parts
 * back in their order.
 */
export function protectParts(source: string, quotedName: string, underlinedName: string) {
  const quoted = source.match(QUOTED) ?? [];
  const withoutQuotes = source.replace(QUOTED, quotedName);
  const underlined = withoutQuotes.match(UNDERLINED) ?? [];
  const putBack = (text: string, name: string, parts: readonly string[]) => {
    const left = [...parts];
    return text.replaceAll(name, () => left.shift() ?? name);
  };
  return {
    text: withoutQuotes.replace(UNDERLINED, underlinedName),
    // An underlined part may hold a quoted one.
    restore: (translation: string) =>
      putBack(putBack(translation, underlinedName, underlined), quotedName, quoted),
  };
}
