import { locale } from "@/platform/locale";

interface Timezone {
  /** Hours from UTC while no summer time holds. */
  offset: number;
  utcName: string;
  /** Where the clocks change: the zone whose rules hold, as the time-zone database names it. */
  code?: string;
}

function toLabel(offset: number): string {
  const minutes = Math.abs(offset) * 60;
  const part = (value: number) => String(Math.floor(value)).padStart(2, "0");
  return `UTC${offset < 0 ? "−" : "+"}${part(minutes / 60)}:${part(minutes % 60)}`;
}

const zone = (offset: number, places: string, code?: string): Timezone => ({
  offset,
  utcName: `${toLabel(offset)} ${places}`,
  code,
});

/** From west to east. All places of a row change their clocks on the same days, or never. */
export const timezones: readonly Timezone[] = [
  zone(-11, "Midway, Pago Pago"),
  zone(-10, "Honolulu"),
  zone(-9.5, "Marquesas Islands"),
  zone(-9, "Anchorage", "America/Anchorage"),
  zone(-8, "Los Angeles, Seattle", "America/Los_Angeles"),
  zone(-7, "Denver, Calgary", "America/Denver"),
  zone(-7, "Phoenix"),
  zone(-6, "Chicago, Winnipeg", "America/Chicago"),
  zone(-6, "Mexico City, Guatemala"),
  zone(-5, "New York, Toronto", "America/New_York"),
  zone(-5, "Lima, Bogotá"),
  zone(-4, "Halifax, Bermuda", "America/Halifax"),
  zone(-4, "Santiago", "America/Santiago"),
  zone(-4, "Caracas, La Paz"),
  zone(-3.5, "St. John's", "America/St_Johns"),
  zone(-3, "São Paulo, Buenos Aires"),
  zone(-2, "South Georgia"),
  zone(-1, "Azores", "Atlantic/Azores"),
  zone(-1, "Cape Verde"),
  zone(0, "London, Lisbon", "Europe/London"),
  zone(0, "Accra, Reykjavík"),
  zone(1, "Berlin, Paris", "Europe/Berlin"),
  zone(1, "Lagos, Tunis"),
  zone(2, "Athens, Helsinki", "Europe/Athens"),
  zone(2, "Cairo", "Africa/Cairo"),
  zone(2, "Johannesburg"),
  zone(3, "Istanbul, Moscow, Nairobi"),
  zone(3.5, "Tehran"),
  zone(4, "Dubai, Baku"),
  zone(4.5, "Kabul"),
  zone(5, "Karachi, Tashkent"),
  zone(5.5, "Delhi, Mumbai, Colombo"),
  zone(5.75, "Kathmandu"),
  zone(6, "Dhaka, Bishkek"),
  zone(6.5, "Yangon"),
  zone(7, "Hanoi, Bangkok, Jakarta"),
  zone(8, "Beijing, Singapore, Perth"),
  zone(8.75, "Eucla"),
  zone(9, "Tokyo, Seoul"),
  zone(9.5, "Adelaide", "Australia/Adelaide"),
  zone(9.5, "Darwin"),
  zone(10, "Sydney, Melbourne", "Australia/Sydney"),
  zone(10, "Brisbane"),
  zone(10.5, "Lord Howe Island", "Australia/Lord_Howe"),
  zone(11, "Nouméa, Solomon Islands"),
  zone(12, "Auckland", "Pacific/Auckland"),
  zone(12, "Fiji"),
  zone(12.75, "Chatham Islands", "Pacific/Chatham"),
  zone(13, "Tonga, Samoa"),
  zone(14, "Kiritimati"),
];

/** As it is stored: "7:UTC+07:00 Hanoi, Bangkok, Jakarta". */
export const toStoredZone = ({ offset, utcName }: Timezone): string => `${offset}:${utcName}`;

/** Older versions of the app name other places after the first one. */
const getStart = (stored: string) => stored.split(",")[0];

export const findTimezone = (stored: string): Timezone | undefined =>
  timezones.find((entry) => getStart(toStoredZone(entry)) === getStart(stored));

/** How many minutes the clocks of the stored zone lie ahead of universal time at that moment. */
export function getUtcOffset(stored: string, time: number): number {
  const hours = Number.parseFloat(stored);
  // Only the device's own zone has none.
  if (Number.isNaN(hours)) return locale.getUtcOffset(time);
  const rules = findTimezone(stored)?.code;
  return rules ? locale.getUtcOffset(time, rules) : hours * 60;
}
