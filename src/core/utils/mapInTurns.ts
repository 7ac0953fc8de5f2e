/** Half a frame: the rest is for drawing and for taps. */
const TURN_MS = 8;

/** Converts a long list in short turns, between which the app goes on. */
export async function mapInTurns<Item, Result>(
  items: readonly Item[],
  convert: (item: Item) => Result,
): Promise<Result[]> {
  const results: Result[] = [];
  let end = Date.now() + TURN_MS;
  for (const item of items) {
    if (Date.now() >= end) {
      await nextTurn();
      end = Date.now() + TURN_MS;
    }
    results.push(convert(item));
  }
  return results;
}

function nextTurn(): Promise<void> {
  return new Promise((resolve) => {
    if (typeof MessageChannel === "undefined") {
      setTimeout(resolve, 0);
      return;
    }
    // Browsers hold back the timers of a hidden page for seconds, but not its messages.
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}
