/** Long addresses say little: a page is known by its site. */
export const shortenAddress = (address: string): string =>
  address.replace(/^https?:\/\/(www\.)?/i, "").replace(/[/?#].*$/, "");
