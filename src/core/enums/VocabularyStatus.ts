/**
 * States of a vocabulary, of which a value names one at a time.
 */
export enum VocabularyStatus {
  ACTIVE = "ACTIVE",
  ARCHIVED = "ARCHIVED",
  DELETED = "DELETED",
  IGNORED = "IGNORED",
  STARED = "STARED",
}
