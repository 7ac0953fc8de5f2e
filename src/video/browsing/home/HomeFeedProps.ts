/*
 * Declares props that bring together the layout, the stores and feed state to read, and the
 * delegate that acts on them.
 */
import type { RootStores } from "@/core/store/RootStores";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { HomeScreenDelegate } from "./HomeScreenDelegate";
import type { ObservableHomeFeed } from "./ObservableHomeFeed";

export interface HomeFeedProps {
  screenLayout: Layout;
  margin: number;
  /** The feed is in front. */
  isAppeared: boolean;
  rootStore: RootStores;
  feed: ObservableHomeFeed;
  screenDelegate: HomeScreenDelegate;
}
