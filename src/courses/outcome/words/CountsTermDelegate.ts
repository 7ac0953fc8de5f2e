import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { EventBus } from "@/core/events/EventBus";
import { skillTable } from "@/exercises/skills/skillTable";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

/** The due and the new terms together. */
export type CountsBySkill = Readonly<Partial<Record<TypeSkillGame, number>>>;

type OnCounts = (counts: CountsBySkill) => void;

/** Counts what some word books have to review in each of the three skills. */
export class CountsTermDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly initialInterval: number,
  ) {}

  /** One skill after the other. After a failure nothing is called: the known counts stay. */
  async fetchSpaceDueAndNewByCategory(categoryNames: readonly string[], onCounts: OnCounts): Promise<void> {
    const { eventBus, setStore, initialInterval } = this;
    const counts: Partial<Record<TypeSkillGame, number>> = {};
    for (const skill of [TypeSkillGame.INPUT, TypeSkillGame.WRITING, TypeSkillGame.SPEAKING]) {
      const counter = new skillTable[skill].CountsDelegate(eventBus, setStore, {
        getCurrentSettings: () => ({ initialInterval }),
      });
      await counter.fetchDueAndNewCounts(categoryNames, (dueCount, newCount) => {
        counts[skill] = dueCount + newCount;
      });
      if (counts[skill] === undefined) return;
    }
    onCounts(counts);
  }
}
