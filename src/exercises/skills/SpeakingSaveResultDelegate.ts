import { SkillSaveResultDelegate } from "./SkillSaveResultDelegate";

export class SpeakingSaveResultDelegate extends SkillSaveResultDelegate {
  protected readonly skill = "SPEAKING";
}
