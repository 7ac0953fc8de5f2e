import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import { type FieldRecord, toFieldValues } from "./toFieldValues";

/** Keeps a moment of a video as a definition of the video's term. */
export class ContextConverter {
  convert(context: FieldRecord & { id: string }) {
    return { meaning: this.convertMeaning(context.id, context), source: "video context", wordClasses: [] };
  }

  convertMeaning(id: string, record: FieldRecord): string {
    return writeExtraFields(id, DefinitionExtraFieldDetails, toFieldValues(record));
  }
}
