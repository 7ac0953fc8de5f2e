import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import { random } from "@/platform/random";
import { type FieldRecord, toFieldValues } from "./toFieldValues";

interface Found {
  entry: FieldRecord & { text: string };
  translation?: { text: string };
  categoryName: string;
  categoryImage?: string;
  source: string;
}

/** Writes the texts of terms that learners save from what they look up. */
export class VocabularyTextConverter {
  /** The term followed by the fields that the record holds: `image`, `pronunciation` and so on. */
  convertVocabularyText(text: string, record: FieldRecord): string {
    return writeExtraFields(text, VocabularyExtraFieldDetails, toFieldValues(record));
  }

  convertDefinition(meaning: string, source: string) {
    return { meaning, source, wordClasses: [] };
  }

  /** A term of the public library, with the translation as its meaning when there is one. */
  convert({ entry, translation, categoryName, categoryImage = "", source }: Found) {
    return {
      publicVocabularyId: random.uuid(),
      vocabularyText: this.convertVocabularyText(entry.text, entry),
      definitions: [this.convertDefinition((translation ?? entry).text, source)],
      categories: [categoryName],
      sources: [source],
      categoryImage,
    };
  }
}
