import { action, observable } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { SkillGameRules } from "./SkillGameRules";

/** How a game with hearts stands. */
export class ObservableWritingGameStats {
  @observable accessor score = 0;
  /** Hearts lost to wrong answers. */
  @observable accessor heart = 0;
  /** Questions answered so far: the game is over when it reaches `total`. */
  @observable accessor indexQuestion = 0;
  /** At least 1, so that it can be divided by. */
  @observable accessor total = 1;

  @action reset(total = 1): void {
    this.score = 0;
    this.heart = 0;
    this.indexQuestion = 0;
    this.total = Math.max(total, 1);
  }
}

/** The stats of a game that reviews a skill. */
export class ObservableSkillGameStats extends ObservableWritingGameStats {
  /** The learner plays on although too few terms are due: no level moves. It stays through restarts. */
  @observable accessor isPlayNotPoint = false;

  constructor(private readonly rules: Pick<SkillGameRules, "section">) {
    super();
  }

  /** The score of a game in which every answer is right at once. */
  get totalScore(): number {
    const { scorePerWordFirst } = config[this.rules.section];
    return this.total * (this.isPlayNotPoint ? get("challengePointInGame") : scorePerWordFirst);
  }
}
