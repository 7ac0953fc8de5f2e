/*
 * Holds the words of the list screen and the actions on them. Loading sends a request over the
 * event bus and puts the answer into the paged list; deleting asks first, then shows a shorter
 * list with an offer to undo. Deletion changes what is shown and sends nothing to the server.
 */
import { ActionType } from "@/core/actions/ActionType";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { exampleStrings } from "./exampleStrings";

/** What the screen shows. */
export class ObservableExampleListScreen extends ObservableScreen {
  /**
   * A word is its own key, so two equal words would share one.
   */
  readonly words = new PagedList<string>((word) => word);
}

/** What the screen can do. */
export class ExampleListScreenDelegate {
  constructor(private readonly screen: OpenScreen<{ beginning: string }, ObservableExampleListScreen>) {}

  /** A failure needs no code here: the list shows it, and offers to try again. */
  load(): Promise<void> {
    const { eventBus, observableScreen, passedProps } = this.screen;
    return observableScreen.words.start(async () => {
      const { words } = await eventBus.request(ActionType.EXAMPLE__FETCH, passedProps);
      // One answer is the whole list, so there is no further page to ask for.
      return { items: words, noMore: true };
    });
  }

  askToDelete(word: string): void {
    this.screen.dialogDelegate.confirm({
      title: formatString(exampleStrings.deleteWord, word),
      message: exampleStrings.comesBack,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => this.delete(word),
    });
  }

  private delete(word: string): void {
    const { words } = this.screen.observableScreen;
    // Undo needs this earlier list. With a, b, c, deleting b shows a, c, and undo shows a, b, c
    // again in the old order. Before anything has loaded the list counts as empty.
    const before = words.items ?? [];
    words.show(before.filter((other) => other !== word));
    showSnackBar({
      text: exampleStrings.deleted,
      actionText: strings.undo,
      onAction: () => words.show(before),
    });
  }
}
