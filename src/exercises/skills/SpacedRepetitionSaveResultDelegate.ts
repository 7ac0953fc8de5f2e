/*
 * Sets the skill to SPACED_REPETITION for the inherited saving of grades.
 */
import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class SpacedRepetitionSaveResultDelegate extends SkillSaveResultDelegate {
  readonly skill = "SPACED_REPETITION";
}
