/** The top of a chart's axis: the number cut down to its first digit, and at least 10. */
export function floorNumber(value: number): number {
  if (value <= 10) return 10;
  if (value > 10_000) return value;
  const unit = [10, 100, 1000].find((step) => value <= step * 10) ?? 1;
  return Math.floor(value / unit) * unit;
}
