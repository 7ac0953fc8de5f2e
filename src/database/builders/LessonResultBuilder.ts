/*
 * Makes complete lesson results, by default of a spaced repetition in which nothing has been
 * counted.
 */
import { LessonType } from "@/core/enums/LessonType";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { random } from "@/platform/random";
import type { LessonResultResolver } from "@/validation/entities";
import { withDefaults } from "./withDefaults";

type LessonResult = Resolved<LessonResultResolver>;

export class LessonResultBuilder {
  /**
   * The default `setId` is random and belongs to no existing set, so pass one to link the result.
   * `totalCount` is not summed from the five counts: whoever gives those gives it too.
   */
  build(fields: Partial<LessonResult> = {}): LessonResult {
    return withDefaults<LessonResult>(
      {
        lessonResultId: random.uuid(),
        lessonType: LessonType.SPACED_REPETITION,
        setId: random.uuid(),
        poorCount: 0,
        fairCount: 0,
        goodCount: 0,
        greatCount: 0,
        superbCount: 0,
        totalCount: 0,
        createdAt: new Date(),
      },
      fields,
    );
  }
}
