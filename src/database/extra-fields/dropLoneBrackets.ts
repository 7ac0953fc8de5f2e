/** A bracket without a partner would end a field too early or too late. */
export function dropLoneBrackets(text: string): string {
  const characters = text.split("");
  const open: number[] = [];
  characters.forEach((character, index) => {
    if (character === "[") open.push(index);
    else if (character === "]" && open.pop() === undefined) characters[index] = "";
  });
  for (const index of open) characters[index] = "";
  return characters.join("");
}
