/*
 * Passes reads, subscriptions and changes to one fake state, which begins in the foreground.
 */
import { createFakeState } from "../createFakeState";
import type { Lifecycle, LifecycleState } from "./types";

const fake = createFakeState<LifecycleState>("foreground");

export const lifecycle = {
  getState: fake.get,
  subscribe: fake.subscribe,
  setState: fake.set,
} satisfies Lifecycle & { setState(state: LifecycleState): void };
