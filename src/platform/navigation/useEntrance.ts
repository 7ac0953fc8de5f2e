/*
 * Ignores both arguments and moves nothing, so the same screen can call the hook on every
 * platform.
 */
import type { ComponentRef, RefObject } from "react";
import type { View } from "react-native";

export type Entrance = "slide" | "rise" | "fade";

/** Phones move their screens themselves. */
export function useEntrance(
  _layer: RefObject<ComponentRef<typeof View> | null>,
  _entrance: Entrance | undefined,
): void {}
