/** Seconds as a player shows them: "4:05", "1:02:09". */
export function formatTimeFromDuration(duration: number): string {
  // NaN becomes 0 through `||`, and a negative duration is raised to 0.
  const seconds = Math.max(Math.floor(duration) || 0, 0);
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  // 3729 gives the parts 1, 2 and 9, so "1:02:09".
  if (seconds >= 3600) parts.unshift(Math.floor(seconds / 3600));
  return parts.map((part, index) => (index === 0 ? `${part}` : `${part}`.padStart(2, "0"))).join(":");
}
