import { VideoBuilder } from "@/database/builders/VideoBuilder";
import type { VocabularyFields } from "@/database/builders/VocabularyBuilder";
import { random } from "@/platform/random";
import type { FieldRecord } from "@/state/terms/toFieldValues";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";

/** Keeps a video or clip as a term, whose text is its id with what is known of it. */
export class VideoConverter {
  private readonly videoBuilder = new VideoBuilder();
  private readonly textConverter = new VocabularyTextConverter();

  convert(record: FieldRecord & { context?: VocabularyFields["definitions"] }, id?: string | number) {
    const vocabularyId = String(id ?? random.uuid());
    return this.videoBuilder.build({
      vocabularyId,
      vocabularyText: this.textConverter.convertVocabularyText(vocabularyId, record),
      definitions: record.context ?? [],
    });
  }

  /** The new text of a video that is stored already, without definitions. */
  convertUpdate(id: string | number, record: FieldRecord) {
    return this.convert({ ...record, context: undefined }, id);
  }
}
