import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { exampleStrings } from "./exampleStrings";
import type { ObservableExampleListScreen } from "./ObservableExampleListScreen";

/** What the screen can do. */
export class ExampleListScreenDelegate {
  constructor(
    private readonly model: ObservableExampleListScreen,
    private readonly eventBus: EventBus,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  /** A failure needs no code here: the list shows it, and offers to try again. */
  load(beginning: string): Promise<void> {
    return this.model.words.start(async () => {
      const { words } = await this.eventBus.request(ActionType.EXAMPLE__FETCH, { beginning });
      return { items: words, noMore: true };
    });
  }

  askToDelete(word: string): void {
    this.dialogDelegate.confirm({
      title: formatString(exampleStrings.deleteWord, word),
      message: exampleStrings.comesBack,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => this.delete(word),
    });
  }

  private delete(word: string): void {
    const { words } = this.model;
    const before = words.items ?? [];
    words.show(before.filter((other) => other !== word));
    showSnackBar({
      text: exampleStrings.deleted,
      actionText: strings.undo,
      onAction: () => words.show(before),
    });
  }
}
