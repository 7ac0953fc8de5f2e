/** A time of day: 0 to 23 and 0 to 59. */
export interface ClockTime {
  hours: number;
  minutes: number;
}
