import type { Layout } from "@/ui-framework/styles/Layout";

/** What a game draws while it is played, below the countdown. */
export interface PlayViewProps<Screen, Delegate> {
  screen: Screen;
  delegate: Delegate;
  layout: Layout;
}
