import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class WritingSaveResultDelegate extends SkillSaveResultDelegate {
  protected readonly skill = "WRITING";
}
