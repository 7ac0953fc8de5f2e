import type { RootStores } from "@/core/store/RootStores";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { ExploreScreenDelegate } from "./ExploreScreenDelegate";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";

export interface ExploreScreenProps {
  screenLayout: Layout;
  margin: number;
  rootStore: RootStores;
  feed: ObservableExploreFeed;
  screenDelegate: ExploreScreenDelegate;
  onClickScan(): void;
  onClickPDF(): void;
  /** Called once, when the learner has gone far down without finding something to read. */
  showChat?(): void;
}
