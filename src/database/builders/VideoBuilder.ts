import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { random } from "@/platform/random";
import type { VocabularyResolver } from "@/validation/entities";
import { DefinitionBuilder } from "./DefinitionBuilder";
import type { VocabularyFields } from "./VocabularyBuilder";
import { createSyncTimes, withDefaults } from "./withDefaults";

type Video = Omit<Resolved<VocabularyResolver>, "category" | "writing">;

/** A saved video or cut clip: a term of a play list, which is neither filed in a word book nor written. */
export class VideoBuilder {
  private readonly definitionBuilder = new DefinitionBuilder();

  build({ definitions = [], category, writing, ...fields }: Omit<VocabularyFields, "speaking"> = {}): Video {
    return withDefaults<Video>(
      {
        vocabularyId: random.uuid(),
        vocabularyText: "",
        vocabularyStatus: VocabularyStatus.ACTIVE,
        definitions: definitions.map((definition) => this.definitionBuilder.build(definition)),
        level: 0,
        lastLearnedAt: null,
        updatedStatusAt: new Date(),
        ...createSyncTimes(),
        extraData: [],
      },
      fields,
    );
  }
}
