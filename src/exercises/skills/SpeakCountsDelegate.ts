/*
 * Sets the skill to SPEAKING for the inherited counting of reviews.
 */
import { SkillCountsDelegate } from "./SkillCountsDelegate";

export class SpeakCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "SPEAKING";
}
