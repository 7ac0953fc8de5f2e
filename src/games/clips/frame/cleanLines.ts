import { removeSpecialCharactersV4 } from "@/core/text/removeSpecialCharacters";
import type { DialogLine } from "@/state/video/VideoRecord";

/** Sounds and songs: "[door closes]", "(laughs)", "♪". */
const NOTES = /\s*\[[^\]]*\]|\s*\([^)]*\)|[♪♫]+/g;
/** Who is speaking: "- MINA: ". Several speakers may share the lines of one subtitle. */
const SPEAKERS = /^[^\S\n]*[-–—>]*[^\S\n]*(?:\p{Lu}[\p{Lu}\p{N}.'’\x20-]+:(?=\s))?/gmu;
/** Dashes before a speaker within a line, and signs that stand alone. Some signs are spoken. */
const LOOSE_SIGNS = /(?<!\S)(?:[-–—]+(?=\p{L})|(?:(?![&%@#])\p{P})+(?!\S))/gu;

const clean = (transcript: string): string =>
  removeSpecialCharactersV4(transcript.replace(NOTES, "").replace(SPEAKERS, "").replace(LOOSE_SIGNS, ""));

/** The lines as they are spoken, without those in which nobody speaks or that have fewer words. */
export const cleanLines = (lines: readonly DialogLine[], minWords = 1): DialogLine[] =>
  lines.flatMap((line) => {
    const transcript = clean(line.transcript);
    const isSpoken = /[\p{L}\p{N}]/u.test(transcript) && transcript.split(" ").length >= minWords;
    return isSpoken ? { ...line, transcript } : [];
  });
