/** A place in a video where the word is spoken, as the service answers it. */
export interface WordHuntHit {
  _id: string;
  [field: string]: unknown;
}
