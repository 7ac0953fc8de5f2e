function toChannels(color: string): [red: number, green: number, blue: number, opacity: number] {
  const digits = /^#([0-9a-f]{6})([0-9a-f]{2})?$/i.exec(color);
  if (!digits) throw new Error(`"${color}" is no colour of the form #RRGGBB`);
  const value = Number.parseInt(digits[1] ?? "", 16);
  const opacity = digits[2] === undefined ? 1 : Number.parseInt(digits[2], 16) / 255;
  return [value >> 16, (value >> 8) & 255, value & 255, opacity];
}

/** The colour with that share of its opacity taken away. */
export function fade(color: string, share: number): string {
  const [red, green, blue, opacity] = toChannels(color);
  return `rgba(${red}, ${green}, ${blue}, ${+(opacity * (1 - share)).toFixed(3)})`;
}

/** The colour with that share of its light taken away. */
export function makeDarken(color: string, share: number): string {
  const [red, green, blue, opacity] = toChannels(color);
  const [r, g, b] = [red, green, blue].map((channel) => Math.round(channel * (1 - share)));
  return `rgba(${r}, ${g}, ${b}, ${+opacity.toFixed(3)})`;
}
