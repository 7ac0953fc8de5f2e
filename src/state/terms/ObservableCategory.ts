import type { Resolved } from "@/core/validator/AbstractResolver";
import type { CategoryResolver } from "@/validation/entities";
import { observableRecordOf } from "../observableRecordOf";

type CategoryRecord = Resolved<CategoryResolver>;

export interface DueAndNew {
  due: number;
  new: number;
}

/** What there is to review with each skill; undefined until it has been counted. */
interface ReviewCounts {
  spacedRepetitionCounts: DueAndNew | undefined;
  writingCounts: DueAndNew | undefined;
  speakingCounts: DueAndNew | undefined;
}

const levelCounts = Object.fromEntries(
  ["sr", "wr", "sk"].flatMap((skill) =>
    ["0", "1To3", "4To6", "7To8", "9To10"].map((levels) => [`${skill}Level${levels}Count`, 0]),
  ),
) as Pick<CategoryRecord, Extract<keyof CategoryRecord, `${string}Level${string}`>>;

/** A word book, or a clip book, whose `id` is that of its set. */
export class ObservableCategory extends observableRecordOf<
  Omit<CategoryRecord, "createdAt"> & { id: string; challengePoint: number } & ReviewCounts
>() {
  /** @param category of a new word book its name is enough. @param counts those known from an earlier look. */
  constructor(
    { createdAt, ...category }: Pick<CategoryRecord, "categoryName"> & Partial<CategoryRecord>,
    counts: Partial<ReviewCounts> = {},
  ) {
    super({
      categoryImage: null,
      totalCount: 0,
      ...levelCounts,
      id: "",
      challengePoint: 0,
      ...category,
      spacedRepetitionCounts: counts.spacedRepetitionCounts,
      writingCounts: counts.writingCounts,
      speakingCounts: counts.speakingCounts,
    });
  }
}
