import { observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableFavoriteTopicScreen extends ObservableScreen {
  /** The ids of the ticked topics, in the order in which they were ticked. */
  @observableRef accessor favoriteTopic: readonly string[];

  constructor(
    favoriteTopic: readonly string[],
    /** Asked by another screen, which waits for the answer. */
    readonly isSelectTopic: boolean,
  ) {
    super();
    this.favoriteTopic = favoriteTopic;
  }
}
