/** In layout units, from the top left of the play screen. */
export interface Point {
  x: number;
  y: number;
}
