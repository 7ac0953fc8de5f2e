import { removeSpecialCharacter } from "@/core/text/removeSpecialCharacters";

/** "Picked it up" is "picked up", but "let us go" is no "let go". */
const betweenVerbAndParticle = /^(?!let us )(\S+) (?:it|them|him|her|me|us|you|this|that) (\S+)$/i;

/** Marks that no word has which English has borrowed: "cắt" is no cat. */
const VIETNAMESE = /đ|\p{M}{2}|[\u0306\u0309\u031b\u0323]/iu;

/**
 * How else the text may stand in a dictionary: "naïve" without its accent, "co-operate" and "ice-cream" without their
 * hyphen, "well known" with one, and "Mr." without its full stop.
 */
export function getOtherSpellings(text: string): string[] {
  const plain = VIETNAMESE.test(text.normalize("NFD"))
    ? text
    : removeSpecialCharacter(text.normalize("NFKC"));
  const bare = plain.replace(/\.$/, "");
  const spellings = [
    plain,
    bare,
    bare.replaceAll("-", ""),
    bare.replaceAll("-", " "),
    bare.replace(betweenVerbAndParticle, "$1 $2"),
    bare.replaceAll(" ", "-"),
  ];
  return [...new Set(spellings)].filter((spelling) => spelling && spelling !== text);
}
