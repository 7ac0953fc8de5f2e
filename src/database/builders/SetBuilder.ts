/*
 * Makes complete learning sets, either a learner's set for one language or the set for course
 * review. Both go through `build`, which fills in the defaults and derives the id;
 * `buildSetReview` then puts its own id over that one.
 */
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { SetResolver } from "@/validation/entities";
import { type ItemFields, SetExtraDataItemBuilder } from "./extraDataItemBuilders";
import { createSyncTimes, withDefaults } from "./withDefaults";

type LearningSet = Resolved<SetResolver> & { learningCountryCode: string };
/**
 * Items of `extraData` may be partial as well; the item builder completes each of them.
 */
type SetFields = Partial<
  Omit<LearningSet, "extraData"> & { extraData: readonly ItemFields<LearningSet["extraData"][number]>[] }
>;

export class SetBuilder {
  private readonly extraDataItemBuilder = new SetExtraDataItemBuilder();

  /** A learner has one set for each learning language, so its id is made from both. */
  build(userId: string, { extraData = [], ...fields }: SetFields = {}): LearningSet {
    const set = withDefaults<LearningSet>(
      {
        setId: "",
        setName: "",
        learningLanguageCode: "",
        translatedToLanguageCode: "",
        setStatus: SetStatus.ACTIVE,
        updatedStatusAt: new Date(),
        ...createSyncTimes(),
        extraData: extraData.map((item) => this.extraDataItemBuilder.build(item)),
        learningCountryCode: "",
        setType: SetType.LANGUAGE,
      },
      fields,
    );
    // Stands last, so a `setId` among the fields has no effect. User "u1" learning "en" gets
    // "u1_en_any".
    return { ...set, setId: `${userId}_${set.learningLanguageCode}_any` };
  }

  /**
   * Name and id are the same text. Without the override after the spread the id would be
   * "u1_any_any" for user "u1".
   */
  buildSetReview(userId: string): LearningSet {
    const name = makeSetCourseReview(userId);
    return {
      ...this.build(userId, {
        setName: name,
        learningLanguageCode: "any",
        translatedToLanguageCode: "any",
        setType: SetType.COURSE_PREVIEW,
      }),
      setId: name,
    };
  }
}
