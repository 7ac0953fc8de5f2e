/** Ends the name of a file that is still being written. */
export const UNFINISHED = ".part";

/** Splits a path of ours, and refuses one that leads out of the app's folders. */
export function resolvePath(path: string): { root: "documents" | "cache"; segments: string[] } {
  const [root, ...segments] = path.split("/").filter((segment) => segment !== "");
  if ((root !== "documents" && root !== "cache") || segments.some((name) => /^\.\.?$|[\\\0]/.test(name)))
    throw new Error(`"${path}" is not a path in the app's folders.`);
  return { root, segments };
}

/** Whether this is the full address of a file from elsewhere: "file:", "content:", "blob:", "data:". */
export const isAddress = (path: string) => /^[a-z][a-z0-9+.-]+:/i.test(path);
