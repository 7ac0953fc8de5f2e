/*
 * Sets the skill to WRITING for the inherited saving of grades.
 */
import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class WritingSaveResultDelegate extends SkillSaveResultDelegate {
  readonly skill = "WRITING";
}
