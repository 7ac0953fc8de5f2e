import { type ComponentRef, useRef } from "react";
import type { View } from "react-native";

/** Phones move the focus of their screen readers themselves when a layer opens or closes. */
export function useLayerFocus(_isInFront: boolean) {
  return useRef<ComponentRef<typeof View>>(null);
}
