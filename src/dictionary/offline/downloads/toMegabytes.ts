/** As a person reads it: "0.4", "12". */
export function toMegabytes(bytes: number): string {
  const size = bytes / 1_000_000;
  return size > 0 && size < 10 ? String(Math.max(0.1, Math.round(size * 10) / 10)) : String(Math.round(size));
}
