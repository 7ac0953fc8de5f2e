import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** The due and the new terms together. */
export type CountsBySkill = Readonly<Partial<Record<TypeSkillGame, number>>>;

/** Counts what some word books have to review in each of the three skills. */
export class CountsTermDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">) {}

  /** One skill after the other. Nothing after a failure: the known counts stay. */
  async fetchSpaceDueAndNewByCategory(categoryNames: readonly string[]): Promise<CountsBySkill | undefined> {
    const counts: Partial<Record<TypeSkillGame, number>> = {};
    for (const skill of Object.values(TypeSkillGame)) {
      const counter = new SkillCountsDelegate(this.screen, skill);
      const found = await counter.fetchDueAndNewCounts(categoryNames);
      if (!found) return undefined;
      counts[skill] = found.dueCount + found.newCount;
    }
    return counts;
  }
}
