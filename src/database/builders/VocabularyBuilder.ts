/*
 * Builds a whole term from the parts a caller knows, handing definitions, category, writing and
 * speaking to a builder each. Both public methods end in the same code and differ only in where
 * the default id comes from. Of the parts, definitions become an empty list when missing, while
 * the other three are left off the record.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { random } from "@/platform/random";
import type {
  VocabularyResolver,
  VocabularySpeakingResolver,
  VocabularyWritingResolver,
} from "@/validation/entities";
import { DefinitionBuilder } from "./DefinitionBuilder";
import { VocabularyCategoryBuilder } from "./VocabularyCategoryBuilder";
import { createSyncTimes, withDefaults } from "./withDefaults";

type VocabularyWriting = Resolved<VocabularyWritingResolver>;

class VocabularyWritingBuilder {
  build(fields: Partial<VocabularyWriting> = {}): VocabularyWriting {
    return withDefaults<VocabularyWriting>(
      { level: 0, lastWrittenAt: null, disabled: false, reviewedCount: 0, ...createSyncTimes() },
      fields,
    );
  }
}

type VocabularySpeaking = Resolved<VocabularySpeakingResolver>;

class VocabularySpeakingBuilder {
  build(fields: Partial<VocabularySpeaking> = {}): VocabularySpeaking {
    return withDefaults<VocabularySpeaking>(
      { level: 0, lastSpokenAt: null, disabled: false, reviewedCount: 0, ...createSyncTimes() },
      fields,
    );
  }
}

type Vocabulary = Resolved<VocabularyResolver>;

/** What a caller knows of a new term; of its parts too it gives only the fields it knows. */
export type VocabularyFields = Partial<
  Omit<Vocabulary, "definitions" | "category" | "writing" | "speaking"> & {
    /**
     * Each definition may be partial, even an empty object, since the definition builder completes
     * it.
     */
    definitions: readonly Partial<Vocabulary["definitions"][number]>[];
    /**
     * Null is accepted here, but has the same effect as a missing category: the built term has no
     * such property.
     */
    category: Partial<NonNullable<Vocabulary["category"]>> | null;
    writing: Partial<NonNullable<Vocabulary["writing"]>> | null;
    speaking: Partial<NonNullable<Vocabulary["speaking"]>> | null;
  }
>;

export class VocabularyBuilder {
  private readonly definitionBuilder = new DefinitionBuilder();
  private readonly categoryBuilder = new VocabularyCategoryBuilder();
  /**
   * This is the class declared above, which is not exported; its defaults and those of the
   * speaking builder below are set in this file.
   */
  private readonly writingBuilder = new VocabularyWritingBuilder();
  private readonly speakingBuilder = new VocabularySpeakingBuilder();

  build(fields: VocabularyFields = {}): Vocabulary {
    // The random id is only a default: a vocabularyId among the fields replaces it, unless it is
    // undefined.
    return this.buildCourseReview(fields, random.uuid());
  }

  /** The review term of a course's lesson, whose id is made from the lesson's. */
  buildCourseReview(fields: VocabularyFields, vocabularyId: string): Vocabulary {
    // The parts must not stay in the rest, which is laid over the defaults last: a partial
    // category there would replace the completed one. An empty object still counts as given, so
    // writing: {} yields a writing with level 0.
    const { definitions = [], category, writing, speaking, ...own } = fields;
    return withDefaults<Vocabulary>(
      {
        vocabularyId,
        vocabularyText: "",
        vocabularyStatus: VocabularyStatus.ACTIVE,
        definitions: definitions.map((definition) => this.definitionBuilder.build(definition)),
        level: 0,
        lastLearnedAt: null,
        updatedStatusAt: new Date(),
        ...createSyncTimes(),
        extraData: [],
        ...(category && { category: this.categoryBuilder.build(category) }),
        ...(writing && { writing: this.writingBuilder.build(writing) }),
        ...(speaking && { speaking: this.speakingBuilder.build(speaking) }),
        reviewedCount: 0,
      },
      own,
    );
  }
}
