const MINUTE = 60_000;

/** How many minutes the clocks of a zone of the time-zone database lie ahead of universal time at that moment. */
export function readUtcOffset(time: number, timeZone: string): number {
  const fields = {
    month: "numeric",
    day: "numeric",
    year: "numeric",
    hour: "numeric",
    minute: "numeric",
  } as const;
  const text = new Intl.DateTimeFormat("en-US", { ...fields, hour12: false, timeZone }).format(time);
  const [month = 0, day = 0, year = 0, hour = 0, minute = 0] = text.match(/\d+/g)?.map(Number) ?? [];
  // Some write midnight as 24.
  return Math.ceil((Date.UTC(year, month - 1, day, hour % 24, minute) - time) / MINUTE);
}
