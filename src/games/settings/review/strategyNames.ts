import { ReviewStrategy } from "@/core/enums/ReviewStrategy";

/** The shared text that names each strategy. */
export const strategyNames = {
  [ReviewStrategy.FORWARD]: "Forward",
  [ReviewStrategy.REVERSED]: "Reversed",
  [ReviewStrategy.HALF_AND_HALF]: "Half_and_half",
  [ReviewStrategy.ALTERNATING]: "Alternating",
} as const;
