/*
 * Sets the skill to SPACED_REPETITION for the inherited counting of reviews.
 */
import { SkillCountsDelegate } from "./SkillCountsDelegate";

export class SpacedRepetitionCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "SPACED_REPETITION";
}
