/** Hosts send records, as they are or written as text; anything else is not meant for us. */
export function readMessage(data: unknown): object | undefined {
  if (typeof data === "object") return data ?? undefined;
  try {
    const message: unknown = JSON.parse(String(data));
    return typeof message === "object" ? (message ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}
