import { ReviewStrategy } from "@/core/enums/ReviewStrategy";

const { FORWARD, REVERSED, HALF_AND_HALF, ALTERNATING } = ReviewStrategy;

/** What the reviews offer, in this order. */
export const cardStrategies = [FORWARD, REVERSED] as const;
export const listeningStrategies = [FORWARD, REVERSED, HALF_AND_HALF, ALTERNATING] as const;
