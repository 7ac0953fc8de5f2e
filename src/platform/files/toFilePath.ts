/** The plain path behind the address of a file on the phone, for modules that look a file up by its name. */
export const toFilePath = (address: string): string =>
  address.startsWith("file://") ? decodeURIComponent(address.slice("file://".length)) : address;
