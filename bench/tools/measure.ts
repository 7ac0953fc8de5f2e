export const getMedian = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** The milliseconds of the median lap: learners meet the usual time, not the best one. */
export async function measure(work: () => unknown, laps = 11): Promise<number> {
  const times: number[] = [];
  for (let lap = 0; lap < laps; lap++) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  return getMedian(times);
}
