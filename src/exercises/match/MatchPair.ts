import type { SkillQuestion } from "../play/SkillGameModel";

/** One side of a pair. */
export interface MatchItem {
  text?: string;
  /** The address of a picture. */
  image?: string;
  /** The text is heard, not read. */
  isHeard?: boolean;
}

/** A term, and the two items that stand for it. */
export interface MatchPair extends SkillQuestion {
  source: MatchItem;
  target: MatchItem;
  /** Where the target is a meaning: all those of the term. Any of them is right. */
  meanings?: readonly string[];
  /** Only there to choose from: it brings neither points nor a grade. */
  isExtra?: boolean;
}
