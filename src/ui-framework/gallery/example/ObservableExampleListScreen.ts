/*
 * Holds the words of the list screen, each word being its own key.
 */
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** What the screen shows. */
export class ObservableExampleListScreen extends ObservableScreen {
  readonly words = new PagedList<string>((word) => word);
}
