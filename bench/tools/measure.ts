/** The milliseconds of the fastest of several laps: other programs can only add to it. */
export async function measure(work: () => unknown, laps = 11): Promise<number> {
  let fastest = Number.POSITIVE_INFINITY;
  for (let lap = 0; lap < laps; lap++) {
    const start = performance.now();
    await work();
    fastest = Math.min(fastest, performance.now() - start);
  }
  return fastest;
}
