import type { ReactNode } from "react";

/** In a page, what comes later lies on top. */
export function AboveScreens({ children }: { subject: string; children: ReactNode }) {
  return children;
}
