export interface ChartBar<Label> {
  label: Label;
  count: number;
  /** Of all that the chart counts, from 0 to 100. */
  percent: number;
}

/** One bar for each count, under the label of the same place; no bars where nothing was counted. */
export function getChartData<Label>(counts: readonly number[], labels: readonly Label[]): ChartBar<Label>[] {
  const total = counts.reduce((sum, count) => sum + count, 0);
  if (total === 0) return [];
  return labels.map((label, index) => {
    const count = counts[index] ?? 0;
    return { label, count, percent: (100 * count) / total };
  });
}
