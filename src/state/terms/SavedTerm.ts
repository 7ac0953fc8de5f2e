import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VocabularyResolver } from "@/validation/entities";

/** A term as the databases and the synchronisation hand it on. */
export type SavedTerm = Resolved<VocabularyResolver>;
