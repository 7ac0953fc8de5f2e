import { AccessibilityInfo, Animated, Easing } from "react-native";
import { Platform } from "@/core/config/Platform";
import { motion } from "@/core/theme/motion";

let isReduced = false;
const setReduced = (next: boolean) => {
  isReduced = next;
};
AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => {});
AccessibilityInfo.addEventListener("reduceMotionChanged", setReduced);

/** Whether to fade only, for people whom movement makes unwell. */
export const reducesMotion = (): boolean => isReduced;

const curves = { "ease-out": Easing.out(Easing.cubic), "ease-in-out": Easing.inOut(Easing.cubic) };

/** An animation as `motion` names it, ready to start. */
export function animate(value: Animated.Value, toValue: number, name: keyof typeof motion) {
  const { duration, curve } = motion[isReduced ? "fade" : name];
  const useNativeDriver = Platform.OS !== "web";
  return Animated.timing(value, { toValue, duration, easing: curves[curve], useNativeDriver });
}
