/*
 * Sets the skill to SPEAKING for the inherited saving of grades.
 */
import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class SpeakingSaveResultDelegate extends SkillSaveResultDelegate {
  readonly skill = "SPEAKING";
}
