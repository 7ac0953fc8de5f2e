import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class SpacedRepetitionSaveResultDelegate extends SkillSaveResultDelegate {
  protected readonly skill = "SPACED_REPETITION";
}
