/**
 * The file name of a user's database. Ids come from the server and may hold any character; some devices also
 * take "a" and "A" for the same file.
 */
export function getUserDatabaseName(userId: string): string {
  const bytes = new TextEncoder().encode(userId);
  return `user-${Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("")}`;
}
