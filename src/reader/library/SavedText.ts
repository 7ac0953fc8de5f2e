import type { Resolved } from "@/core/validator/AbstractResolver";
import type { SavedClipboardResolver } from "@/validation/settingRecords";

/** A text in the learner's personal library. */
export type SavedText = Resolved<SavedClipboardResolver>;
