import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VocabularyResolver } from "@/validation/entities";
import { VocabularyBuilder, type VocabularyFields } from "./VocabularyBuilder";

type Video = Omit<Resolved<VocabularyResolver>, "category" | "writing">;

/** A saved video or cut clip: a term of a play list, which is neither filed in a word book nor written. */
export class VideoBuilder {
  private readonly vocabularyBuilder = new VocabularyBuilder();

  build(fields: Omit<VocabularyFields, "speaking"> = {}): Video {
    const { category, writing, ...video } = this.vocabularyBuilder.build(fields);
    return video;
  }
}
