const DAY = 86_400_000;

/** The learning day that lies that many days from the given one: -1 gives the day before. */
export const getIdByLeftDay = (day: string, days: number): string => {
  const time = Date.parse(`${day}T00:00:00Z`);
  return Number.isNaN(time) ? "" : new Date(time + days * DAY).toISOString().slice(0, 10);
};
