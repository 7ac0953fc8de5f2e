import { ObservableSkillGameStats } from "../framework/models/ObservableSkillGameStats";

export class ObservableSpeakGameStats extends ObservableSkillGameStats {
  protected readonly game = "speak";
}
