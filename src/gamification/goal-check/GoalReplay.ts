import { runInAction } from "mobx";
import { GOAL_SETTING, getGoalBonus } from "@/core/tables/goals";
import { motion } from "@/core/theme/motion";
import { sleep } from "@/core/utils/sleep";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";

const BEFORE_BONUS = 200;
const BEFORE_POINTS = 500;
/** The points from which the day has done all that the goals ask for. */
const GREAT_POINT = GOAL_SETTING[2].target.energy;

/** Shows step by step how the day grew from the last look to now: counter by counter, then the points. */
export class GoalReplay {
  private isOver = false;

  /** `model` has the day as it was at the last look. */
  constructor(
    private readonly model: { day: Partial<DailyInfo> },
    private readonly today: Partial<DailyInfo>,
    private readonly goalId: number,
  ) {}

  async run(): Promise<void> {
    const { today, model } = this;
    const last = model.day;
    let point = last.point ?? 0;
    for (const { key, quantity, pointBonus, keyCheckIsBonus } of getGoalBonus(this.goalId)) {
      await sleep(BEFORE_BONUS);
      const before = Number(last[key] ?? 0);
      const count = Number(today[key] ?? 0);
      if (count > before) await this.step({ [key]: count }, count >= quantity);
      if (before >= quantity || count < quantity || last[keyCheckIsBonus]) continue;
      point += pointBonus;
      await this.addPoints(point);
    }
    if ((today.point ?? 0) > point) await this.addPoints(today.point ?? 0);
    this.finish();
  }

  /** Shows the day as it is, for whoever does not want to wait. */
  finish(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.show(this.today);
  }

  private async addPoints(point: number): Promise<void> {
    if (this.isOver) return;
    await sleep(BEFORE_POINTS);
    await this.step({ point }, point >= GREAT_POINT);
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
