/*
 * Sets the skill to WRITING for the inherited counting of reviews.
 */
import { SkillCountsDelegate } from "./SkillCountsDelegate";

export class WritingCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "WRITING";
}
