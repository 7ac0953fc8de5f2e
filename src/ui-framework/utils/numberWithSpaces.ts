/** Groups of three digits make large numbers readable in every language of the app. */
export function numberWithSpaces(value?: number | null): string {
  if (value === undefined || value === null || Number.isNaN(value)) return "0";
  return String(value).replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, " "));
}
