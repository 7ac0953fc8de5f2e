/** Adds a game at the end, or takes it away. The last one stays: a play needs questions. */
export function toggleGame(selected: readonly string[], id: string): readonly string[] {
  if (!selected.includes(id)) return [...selected, id];
  return selected.length > 1 ? selected.filter((other) => other !== id) : selected;
}
