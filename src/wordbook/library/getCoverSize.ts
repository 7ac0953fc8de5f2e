import { isWide } from "@/core/theme/measures";
import type { Layout } from "@/ui-framework/styles/Layout";

/** Of a picture on a shelf: two and a bit fit beside each other on a phone. */
export function getCoverSize({ width: screenWidth }: Layout): { width: number; height: number } {
  const width = Math.max(Math.round(screenWidth / 6), 130);
  return { width, height: Math.round(width * (isWide(screenWidth) ? 0.62 : 0.7)) };
}
