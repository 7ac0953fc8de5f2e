/** The ending of a file's name or address in small letters, without the dot; empty when there is none. */
export const getExtension = (path: string): string =>
  /[^/\\]\.([a-z\d]+)(?:[?#].*)?$/i.exec(path)?.[1]?.toLowerCase() ?? "";
