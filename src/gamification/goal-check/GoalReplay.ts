import { runInAction } from "mobx";
import { GOAL_SETTING, type GoalBonus } from "@/core/tables/goals";
import { motion } from "@/core/theme/motion";
import { sleep } from "@/core/utils/sleep";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";

/** The points from which the day has done all that the goals ask for. */
const GREAT_POINT = GOAL_SETTING[2].target.energy;

/** Shows how the day grew from the last look to now: bonus by bonus, then all the rest. */
export class GoalReplay {
  private isOver = false;

  /** `model` has the day as it was at the last look. Bonuses that are not shown come with the rest. */
  constructor(
    private readonly model: { day: Partial<DailyInfo> },
    private readonly today: Partial<DailyInfo>,
    private readonly bonuses: readonly GoalBonus[],
  ) {}

  async run(): Promise<void> {
    const { today, model } = this;
    const last = model.day;
    let point = last.point ?? 0;
    for (const { key, quantity, pointBonus, keyCheckIsBonus } of this.bonuses) {
      const count = Number(today[key] ?? 0);
      if (Number(last[key] ?? 0) >= quantity || count < quantity || last[keyCheckIsBonus]) continue;
      point += pointBonus;
      await this.step({ [key]: count, point }, true);
    }
    const hasGrown = ({ key }: GoalBonus) => Number(today[key] ?? 0) > Number(model.day[key] ?? 0);
    if ((today.point ?? 0) > point || this.bonuses.some(hasGrown))
      await this.step(today, (today.point ?? 0) >= GREAT_POINT);
    this.finish();
  }

  /** Shows the day as it is, for whoever does not want to wait. */
  finish(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.show(this.today);
  }

  private async step(changes: Partial<DailyInfo>, isGreat: boolean): Promise<void> {
    if (this.isOver) return;
    if (isGreat) soundEffects.playGreatReward();
    else soundEffects.playGoodReward();
    this.show(changes);
    await sleep(motion.ring.duration);
  }

  private show(changes: Partial<DailyInfo>): void {
    runInAction(() => {
      this.model.day = { ...this.model.day, ...changes };
    });
  }
}
