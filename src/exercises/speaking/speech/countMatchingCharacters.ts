import { diffChars } from "diff";
import { get } from "@/core/config/remoteSettings";

const getLongestCommonRun = (first: string, second: string): number =>
  Math.max(
    0,
    ...diffChars(second, first).map(({ added, removed, value }) => (added || removed ? 0 : value.length)),
  );

/** Pairs each character with one of the same value, wherever it stands. */
function countPairs(first: string, second: string): number {
  const left = second.split("");
  return first.split("").filter((character) => {
    const index = left.indexOf(character);
    if (index >= 0) left.splice(index, 1);
    return index >= 0;
  }).length;
}

/** How much of a spoken answer matches; the server picks how strictly to count. */
export function countMatchingCharacters(firstText: string, secondText: string): number {
  const [first, second] = [firstText, secondText].map((text) => text.toLowerCase().trim()) as [
    string,
    string,
  ];
  const mode = get("compareSpeakType1") ?? "type1";
  if (mode === "type1") return getLongestCommonRun(first, second);
  const pairs = countPairs(first, second);
  return mode === "type2" ? pairs : Math.min(getLongestCommonRun(first, second), pairs);
}
