/** How well a game went: the cup sounds accordingly. */
export type ResultType = "GOOD JOB." | "GREAT JOB." | "EXCELLENT.";

export function getResultType(point: number, maxPoint: number): ResultType {
  const share = maxPoint > 0 ? point / maxPoint : 0;
  if (share >= 0.9) return "EXCELLENT.";
  return share >= 0.7 ? "GREAT JOB." : "GOOD JOB.";
}
