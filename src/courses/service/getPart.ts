/** What lies in a value under the names of a path such as "data.group". */
export const getPart = (value: unknown, path: string): unknown =>
  path.split(".").reduce((part, name) => (part as Record<string, unknown> | undefined)?.[name], value);
