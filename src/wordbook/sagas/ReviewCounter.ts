import { reportFailure } from "@/core/utils/reportFailure";
import type { CategoryModel } from "@/database/models/CategoryModel";
import { type CountedSkill, countReviews, type ReviewCount } from "@/database/models/countReviews";
import { queue, run, userQuery } from "@/database/queries/query";
import { getNow } from "@/database/rows/getNow";
import type { DatabaseHandle } from "@/platform/database/types";
import type { DueAndNew } from "@/state/terms/ObservableCategory";

interface KnownCount extends ReviewCount {
  /** Of the word book, before it was counted. */
  revision: number | undefined;
  countedAt: number;
}

interface Skill extends CountedSkill {
  name: string;
}

interface Question extends Skill {
  categoryNames: readonly string[];
  /** By word book, for this set, skill and timing. */
  known: Map<string, KnownCount>;
}

const toKey = (setId: string, skill: string, timing: string) => JSON.stringify([setId, skill, timing]);

/**
 * Counts what is due and new in word books. Skills that are asked for together are counted together, and a word book
 * is counted again only when its words have changed or another of them has become due. That holds across starts: to
 * count 50,000 words anew takes longer than all else that their screen asks for.
 */
export class ReviewCounter {
  private readonly known = new Map<string, Question["known"]>();
  /** The sets whose stored counts are known. */
  private readonly recalled = new Set<string>();
  /** By set. Questions join for as long as the word books' revisions are being read. */
  private readonly rounds = new Map<string, { questions: Question[]; done: Promise<void> }>();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly categoryModel: CategoryModel,
  ) {}

  async count(
    setId: string,
    categoryNames: readonly string[],
    skill: Skill,
  ): Promise<Record<string, DueAndNew>> {
    const known = this.getKnown(toKey(setId, skill.name, JSON.stringify(skill.timing)));
    const round = this.rounds.get(setId) ?? this.startRound(setId);
    round.questions.push({ ...skill, categoryNames, known });
    await round.done;
    return Object.fromEntries(
      categoryNames.map((name) => [name, { due: known.get(name)?.due ?? 0, new: known.get(name)?.new ?? 0 }]),
    );
  }

  private getKnown(key: string): Question["known"] {
    const known = this.known.get(key) ?? new Map<string, KnownCount>();
    this.known.set(key, known);
    return known;
  }

  private startRound(setId: string) {
    const questions: Question[] = [];
    const done = this.recall(setId)
      .then(() => this.categoryModel.getRevisions(this.userDb, setId))
      .finally(() => this.rounds.delete(setId))
      .then((revisions) => this.countOutdated(setId, questions, revisions));
    const round = { questions, done };
    this.rounds.set(setId, round);
    return round;
  }

  private async countOutdated(setId: string, questions: readonly Question[], revisions: Map<string, number>) {
    const now = getNow();
    const holds = (name: string, count?: KnownCount) =>
      count && count.revision === revisions.get(name) && count.countedAt <= now && now < count.validUntil;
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
    // A game asks for its word book after each answer: that is soon counted again, and not worth a write.
    if (questions.some(({ categoryNames }) => categoryNames.length > 1)) void this.store(setId, questions);
  }

  /** Reads what an earlier start has counted. */
  private async recall(setId: string): Promise<void> {
    if (this.recalled.has(setId)) return;
    this.recalled.add(setId);
    const query = userQuery.selectFrom("wend_review_count").selectAll().where("setId", "=", setId);
    for (const { skill, timing, counts } of await run(this.userDb, query)) {
      const known = this.getKnown(toKey(setId, skill, timing));
      const stored: [string, KnownCount][] = JSON.parse(counts);
      // JSON has no infinity: nothing will become due by itself.
      for (const [name, count] of stored)
        known.set(name, { ...count, validUntil: count.validUntil ?? Number.POSITIVE_INFINITY });
    }
  }

  private async store(setId: string, questions: readonly Question[]): Promise<void> {
    const rows = questions.map(({ name, timing, known }) => ({
      setId,
      skill: name,
      timing: JSON.stringify(timing),
      counts: JSON.stringify([...known]),
    }));
    try {
      await this.userDb.transaction((transaction) =>
        queue(transaction, userQuery.replaceInto("wend_review_count").values(rows)),
      );
    } catch (failure) {
      reportFailure(failure, "Storing the counts of the word books");
    }
  }
}
