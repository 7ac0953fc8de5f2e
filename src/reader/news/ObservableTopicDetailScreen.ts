
/*
 * Gives the topic screen a news list state of its own, created anew with each model.
 */
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableTopicDetailScreen extends ObservableScreen {
  readonly newsListState = new ObservableNewsListState();
}
