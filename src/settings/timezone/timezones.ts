/**
 * Turns an offset in hours into a label and lists the zones offered under such labels. The sign is
 * taken from the offset and the digits from its absolute value, since rounding down a negative
 * number would give the wrong hour. So -9.5 becomes 570 minutes, then 9 hours and 30 minutes, and
 * reads "UTC−09:30"; 0 reads "UTC+00:00".
 */
function toLabel(offset: number): string {
  const minutes = Math.abs(offset) * 60;
  const part = (value: number) => String(Math.floor(value)).padStart(2, "0");
  return `UTC${offset < 0 ? "−" : "+"}${part(minutes / 60)}:${part(minutes % 60)}`;
}

/**
 * The label holds no space itself, so the first space in utcName is where the places begin.
 */
const zone = (offset: number, places: string) => ({ offset, utcName: `${toLabel(offset)} ${places}` });

/** From west to east, each with its hours from UTC while no summer time holds. */
export const timezones: readonly ReturnType<typeof zone>[] = [
  zone(-11, "Midway, Pago Pago"),
  zone(-10, "Honolulu"),
  zone(-9.5, "Marquesas Islands"),
  zone(-9, "Anchorage"),
  zone(-8, "Los Angeles, Vancouver"),
  zone(-7, "Denver, Phoenix"),
  zone(-6, "Chicago, Mexico City"),
  zone(-5, "New York, Lima, Toronto"),
  zone(-4, "Halifax, Santiago"),
  zone(-3.5, "St. John's"),
  zone(-3, "São Paulo, Buenos Aires"),
  zone(-2, "South Georgia"),
  zone(-1, "Azores, Cape Verde"),
  zone(0, "London, Lisbon, Accra"),
  zone(1, "Berlin, Paris, Lagos"),
  zone(2, "Athens, Cairo, Johannesburg"),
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
  zone(9.5, "Adelaide, Darwin"),
  zone(10, "Sydney, Brisbane"),
  zone(10.5, "Lord Howe Island"),
  zone(11, "Nouméa, Solomon Islands"),
  zone(12, "Auckland, Fiji"),
  zone(12.75, "Chatham Islands"),
  zone(13, "Tonga, Samoa"),
  zone(14, "Kiritimati"),
];
