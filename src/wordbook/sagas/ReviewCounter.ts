import type { CategoryModel } from "@/database/models/CategoryModel";
import { type CountedSkill, countReviews, type ReviewCount } from "@/database/models/countReviews";
import { getNow } from "@/database/rows/getNow";
import type { DatabaseHandle } from "@/platform/database/types";
import type { DueAndNew } from "@/state/terms/ObservableCategory";

interface KnownCount extends ReviewCount {
  /** Of the word book, before it was counted. */
  revision: number | undefined;
  countedAt: number;
}

interface Question extends CountedSkill {
  categoryNames: readonly string[];
  /** By word book, for this set, skill and timing. */
  known: Map<string, KnownCount>;
}

/**
 * Counts what is due and new in word books. Skills that are asked for together are counted together, and a word book
 * is counted again only when its words have changed or another of them has become due.
 */
export class ReviewCounter {
  private readonly known = new Map<string, Question["known"]>();
  /** By set. Questions join for as long as the word books' revisions are being read. */
  private readonly rounds = new Map<string, { questions: Question[]; done: Promise<void> }>();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly categoryModel: CategoryModel,
  ) {}

  async count(
    setId: string,
    categoryNames: readonly string[],
    skill: CountedSkill & { name: string },
  ): Promise<Record<string, DueAndNew>> {
    const key = JSON.stringify([setId, skill.name, skill.timing]);
    const known: Question["known"] = this.known.get(key) ?? new Map();
    this.known.set(key, known);
    const round = this.rounds.get(setId) ?? this.startRound(setId);
    round.questions.push({ ...skill, categoryNames, known });
    await round.done;
    return Object.fromEntries(
      categoryNames.map((name) => [name, { due: known.get(name)?.due ?? 0, new: known.get(name)?.new ?? 0 }]),
    );
  }

  private startRound(setId: string) {
    const questions: Question[] = [];
    const done = this.categoryModel
      .getRevisions(this.userDb, setId)
      .finally(() => this.rounds.delete(setId))
      .then((revisions) => this.countOutdated(setId, questions, revisions));
    const round = { questions, done };
    this.rounds.set(setId, round);
    return round;
  }

  private async countOutdated(setId: string, questions: readonly Question[], revisions: Map<string, number>) {
    const now = getNow();
    const holds = (name: string, count?: KnownCount) =>
      count && count.revision === revisions.get(name) && count.countedAt <= now && now <= count.validUntil;
    const outdated = questions.flatMap(({ categoryNames, known }) =>
      categoryNames.filter((name) => !holds(name, known.get(name))),
    );
    if (outdated.length === 0) return;
    const counts = await countReviews(
      this.userDb,
      { setId, categoryNames: [...new Set(outdated)] },
      questions,
    );
    for (const [index, { known }] of questions.entries())
      for (const [name, count] of counts[index] ?? [])
        known.set(name, { ...count, revision: revisions.get(name), countedAt: now });
  }
}
