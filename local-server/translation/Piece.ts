/** A word or phrase that is being translated. */
export interface Piece {
  text: string;
  /** "noun", "verb" ...; nothing for a word that stays as it is. */
  kind?: string;
}
