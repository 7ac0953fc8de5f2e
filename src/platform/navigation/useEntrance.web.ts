/*
 * Plays one short animation on a layer as it mounts, before the browser paints it, starting from
 * the keyframe of its entrance.
 */
import { type ComponentRef, type RefObject, useLayoutEffect, useState } from "react";
import type { View } from "react-native";

export type Entrance = "slide" | "rise" | "fade";

const MOTIONS: Record<Entrance, { from: Keyframe; duration: number }> = {
  slide: { from: { opacity: 0, transform: "translateX(48px)" }, duration: 300 },
  rise: { from: { opacity: 0, transform: "translateY(64px)" }, duration: 300 },
  fade: { from: { opacity: 0 }, duration: 250 },
};

/** Moves a page, modal or light box in, once. */
export function useEntrance(
  layer: RefObject<ComponentRef<typeof View> | null>,
  entrance: Entrance | undefined,
): void {
  // Kept in state from the first render, so a later change of `entrance` neither swaps the motion
  // nor plays it again.
  const [motion] = useState(() => entrance && MOTIONS[entrance]);
  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!motion || !element) return;
    const isReduced = matchMedia("(prefers-reduced-motion: reduce)").matches;
    // The empty last keyframe stands for the element's own style, so nothing has to be undone
    // afterwards.
    element.animate([isReduced ? { opacity: 0 } : motion.from, {}], {
      duration: isReduced ? 150 : motion.duration,
      easing: "ease-out",
    });
  }, [layer, motion]);
}
