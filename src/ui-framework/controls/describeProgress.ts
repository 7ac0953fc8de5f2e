import type { ViewProps } from "react-native";

/** A share without a name would tell a screen reader nothing, so it is left to the texts around it. */
export function describeProgress(label: string | undefined, percent: number): ViewProps {
  if (!label) return {};
  return {
    role: "progressbar",
    "aria-label": label,
    "aria-valuemin": 0,
    "aria-valuemax": 100,
    "aria-valuenow": Math.round(percent),
  };
}
