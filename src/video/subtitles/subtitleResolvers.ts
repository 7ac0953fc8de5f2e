/*
 * Holds one ready-made resolver for a list of subtitle tracks and one for a list of lines, each
 * the only instance of an unnamed class.
 */
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, boolean, list, number, record, text } from "@/core/validator/rules";

export const tracksResolver = new (class extends resolverOf(
  list(record({ lang: text, name: anyText, auto: boolean })),
) {})();

export const linesResolver = new (class extends resolverOf(
  list(record({ seq: number, transcript: anyText, cueStart: number, cueEnd: number })),
) {})();
