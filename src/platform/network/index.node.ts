/*
 * Stands in for the device's network under Node: what `setState` puts into the one shared fake is
 * what the other methods read.
 */
import { createFakeState } from "../createFakeState";
import type { Network, NetworkState } from "./types";

const fake = createFakeState<NetworkState>({ isConnected: true, isExpensive: false });

export const network = {
  getState: async () => fake.get(),
  subscribe: fake.subscribe,
  setState: fake.set,
} satisfies Network & { setState(state: NetworkState): void };
