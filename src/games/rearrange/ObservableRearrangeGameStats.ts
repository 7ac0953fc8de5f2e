import { ObservableSkillGameStats } from "../framework/models/ObservableSkillGameStats";

export class ObservableRearrangeGameStats extends ObservableSkillGameStats {
  protected readonly game = "rearrange";
}
