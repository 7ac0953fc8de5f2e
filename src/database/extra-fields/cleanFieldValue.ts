/** A line break, or a bracket without a partner, would end its field too early or too late. */
export function cleanFieldValue(value: string): string {
  const characters = value.replace(/\s*[\r\n]\s*/g, " ").split("");
  const open: number[] = [];
  characters.forEach((character, index) => {
    if (character === "[") open.push(index);
    else if (character === "]" && open.pop() === undefined) characters[index] = "";
  });
  for (const index of open) characters[index] = "";
  return characters.join("");
}
