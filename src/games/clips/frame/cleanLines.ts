import { removeSpecialCharactersV4 } from "@/core/text/removeSpecialCharacters";
import type { DialogLine } from "@/state/video/VideoRecord";

/** Sounds and songs, and who is speaking: "[door closes]", "(laughs)", "♪", "- ", "MINA: ". */
const UNSPOKEN = /\s*\[[^\]]*\]|\s*\([^)]*\)|[♪♫]+|^\s*[-–>]*\s*(?:\p{Lu}[\p{Lu}\s.]+:\s*)?/gu;

/** The lines as they are spoken, without those in which nobody speaks or that have fewer words. */
export const cleanLines = (lines: readonly DialogLine[], minWords = 1): DialogLine[] =>
  lines.flatMap((line) => {
    const transcript = removeSpecialCharactersV4(line.transcript.replace(UNSPOKEN, ""));
    const isSpoken = /[\p{L}\p{N}]/u.test(transcript) && transcript.split(" ").length >= minWords;
    return isSpoken ? { ...line, transcript } : [];
  });
