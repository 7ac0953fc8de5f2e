/** A screen's layout, or anything else with a size. */
export interface Layout {
  readonly width: number;
  readonly height: number;
}
