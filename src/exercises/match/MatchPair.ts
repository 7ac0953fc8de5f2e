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
}
