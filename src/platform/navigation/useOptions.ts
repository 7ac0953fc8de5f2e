/*
 * Lets components read a screen's options from `Navigation` and render again when they change.
 * React compares the snapshots with `Object.is`, so both getters must return the same object while
 * nothing has changed.
 */
import { useSyncExternalStore } from "react";
import { Navigation } from "./Navigation";
import type { NavigationOptions } from "./types";

export function useOptions(id: string): NavigationOptions {
  const read = () => Navigation.getOptions(id);
  return useSyncExternalStore(Navigation.subscribe, read, read);
}

/** Without the defaults. */
export function useOwnOptions(id = ""): NavigationOptions {
  const read = () => Navigation.getOwnOptions(id);
  return useSyncExternalStore(Navigation.subscribe, read, read);
}
