import { type ComponentRef, useLayoutEffect, useRef } from "react";
import type { View } from "react-native";

/** Keeps keyboard and screen reader in the layer in front, and gives the focus back when that layer closes. */
export function useLayerFocus(isInFront: boolean) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const focused = useRef<Element | null>(null);
  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!element) return;
    if (!isInFront) {
      focused.current = element.contains(document.activeElement) ? document.activeElement : null;
      element.inert = true;
      return;
    }
    element.inert = false;
    const target = focused.current;
    if (target instanceof HTMLElement && target.isConnected) target.focus({ preventScroll: true });
    else if (!element.contains(document.activeElement)) {
      // A whole page is no control, and gets no ring.
      element.style.outline = "none";
      element.focus({ preventScroll: true });
    }
  }, [isInFront]);
  return layer;
}
