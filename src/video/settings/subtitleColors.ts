/** What the learner may choose. The setting keeps `onLight`; a dark ground needs a lighter shade to be read. */
export const subtitleColors = [
  { name: "blue", onLight: "#3D53CC", onDark: "#A9B8FF" },
  { name: "green", onLight: "#2B7A4B", onDark: "#7AC70C" },
  { name: "gold", onLight: "#8F6400", onDark: "#FFC94A" },
  { name: "red", onLight: "#C62F35", onDark: "#FF8A85" },
] as const;

/** Empty when none was chosen. */
export const getSubtitleColor = (fontColor: string, isOnLight: boolean): string =>
  isOnLight ? fontColor : (subtitleColors.find(({ onLight }) => onLight === fontColor)?.onDark ?? fontColor);
