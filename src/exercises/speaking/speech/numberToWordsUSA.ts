/**
 * Spells a whole number in English by cutting it into groups of three digits from the right,
 * naming each group and adding its scale.
 */
const SMALL =
  "zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen".split(
    " ",
  );
/**
 * Begins at twenty, so the tens digit minus 2 is the index: 34 takes entry 1, "thirty".
 */
const TENS = "twenty thirty forty fifty sixty seventy eighty ninety".split(" ");
const SCALES = ["", "thousand", "million", "billion", "trillion", "quadrillion"];

function spellGroup(value: number): string {
  if (value >= 100) {
    const rest = value % 100;
    return [SMALL[Math.floor(value / 100)], "hundred", rest ? spellGroup(rest) : ""]
      .filter(Boolean)
      .join(" ");
  }
  if (value < 20) return SMALL[value] ?? "";
  const unit = value % 10;
  return [TENS[Math.floor(value / 10) - 2], unit ? SMALL[unit] : ""].filter(Boolean).join("-");
}

/** A whole number as Americans say it: "one thousand two hundred thirty-four". */
export function numberToWordsUSA(value: number): string {
  if (value === 0) return "zero";
  const groups: string[] = [];
  for (let rest = value, scale = 0; rest > 0; rest = Math.floor(rest / 1000), scale++) {
    // 1000115 yields 115, 0 and 1; the empty thousands are left out, not named.
    const group = rest % 1000;
    if (group) groups.unshift([spellGroup(group), SCALES[scale]].filter(Boolean).join(" "));
  }
  return groups.join(" ");
}
