/** Percent by answer. */
export type PollShares = readonly number[];

/** The votes of a poll, which the service counts under "no1", "no2" and so on, as shares of the whole. */
export function formatDataPoll(result: Readonly<Record<string, unknown>>, options: number): PollShares {
  const votes = Array.from({ length: options }, (_, index) =>
    Math.max(Number(result[`no${index + 1}`]) || 0, 0),
  );
  const total = votes.reduce((sum, count) => sum + count, 0);
  return votes.map((count) => Math.round((count / (total || 1)) * 100));
}
