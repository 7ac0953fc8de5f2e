/** Fetches the dialog: one that has to say "no connection" can't be loaded any more. */
export async function preloadDialog(): Promise<void> {
  // Who is offline already will be told by the screen.
  await import("./Dialog").catch(() => {});
}
