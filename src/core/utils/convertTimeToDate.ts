/** The learning day ("2025-01-31") of a server time ("2025-01-31 08:05:00"): the server cuts the days. */
export const convertTimeToDate = (time: string): string => time.split(/[ T]/, 1)[0] ?? "";
