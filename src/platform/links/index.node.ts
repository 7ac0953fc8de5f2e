/*
 * Notes opened addresses in a list instead of leaving the app. The shared `state` also sets the
 * launch address and whether `open` rejects.
 */
import { createFakeState } from "../createFakeState";
import type { Links } from "./types";

const arrivals = createFakeState<string>("");
const state = { launchAddress: undefined as string | undefined, opened: [] as string[], refuses: false };

export const links = {
  async open(address) {
    // A refused address is not added to `opened`.
    if (state.refuses) throw new Error(`Nothing opens ${address}`);
    state.opened.push(address);
  },
  takeLaunchAddress: async () => state.launchAddress,
  subscribe: arrivals.subscribe,
  /** Opens the running app with an address. */
  arrive: arrivals.set,
  state,
} satisfies Links & { arrive(address: string): void; state: typeof state };
