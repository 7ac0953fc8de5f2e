const DAY = 86_400_000;

/** Milliseconds until the learning day ends, which is at midnight UTC for everybody. */
export function getDayLeft(timeServer: string): number {
  const now = Date.parse(`${timeServer.replace(" ", "T")}Z`) || Date.now();
  return DAY - (now % DAY);
}
