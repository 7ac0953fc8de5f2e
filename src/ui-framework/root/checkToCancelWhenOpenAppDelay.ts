import { Navigation } from "@/platform/navigation";

/** A screen that was asked for before the root changes must not open over the new one. */
export function checkToCancelWhenOpenAppDelay(): void {
  Navigation.cancelOpening();
}
