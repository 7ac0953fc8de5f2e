/*
 * Looks up one measure of a button by its size, from a single table that also yields the type of
 * the metric names.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { assertTrue } from "@/core/utils/assertTrue";

const METRICS = {
  [ButtonSize.X_LARGE]: { height: 52, paddingHorizontal: 26, fontSize: 20, borderWidth: 4 },
  [ButtonSize.LARGE]: { height: 46, paddingHorizontal: 22, fontSize: 17, borderWidth: 3 },
  [ButtonSize.NORMAL]: { height: 36, paddingHorizontal: 18, fontSize: 15, borderWidth: 2 },
  [ButtonSize.SMALL]: { height: 26, paddingHorizontal: 14, fontSize: 14, borderWidth: 1 },
  [ButtonSize.X_SMALL]: { height: 22, paddingHorizontal: 10, fontSize: 12, borderWidth: 1 },
};

type Metric = keyof (typeof METRICS)[ButtonSize];

/**
 * One message per metric, so a failure tells which measure was asked for.
 */
const ERRORS: Record<Metric, string> = {
  borderWidth: "current 14 error",
  height: "current 15 error",
  paddingHorizontal: "current 16 error",
  fontSize: "current 17 error",
};

/** A measure of buttons of this size, as drawn. */
export function getButtonMetric(metric: Metric, size: ButtonSize): number {
  // Comes before the lookup, which would otherwise fail on an unknown size with a less telling
  // error. Inherited names such as "toString" are refused too.
  assertTrue(Object.hasOwn(METRICS, size), ERRORS[metric]);
  return METRICS[size][metric];
}
