import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableTopicDetailScreen extends ObservableScreen {
  readonly newsListState = new ObservableNewsListState();

  constructor(componentId: string) {
    super(componentId, ScreenName.TOPIC_DETAIL_SCREEN);
  }
}
