/*
 * Changes the example's model on behalf of its view: it takes input, adds words, and deletes them
 * after a confirmation. The writes run inside MobX actions, so observers see each change as a
 * whole.
 */
import { action } from "mobx";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "../../delegates/DialogDelegate";
import { showSnackBar } from "../../messages/messages";
import { ExampleScreenIds } from "./ExampleScreenIds";
import { exampleStrings } from "./exampleStrings";
import type { ObservableExampleScreen } from "./ObservableExampleScreen";

/** What the screen can do. */
export class ExampleScreenDelegate {
  constructor(
    private readonly model: ObservableExampleScreen,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  readonly onChangeInput = action((input: string) => {
    this.model.input = input;
  });

  /**
   * The new word goes first, trimmed, and the input is cleared. When adding is not allowed, the
   * input stays as it was.
   */
  readonly add = action(() => {
    const { model } = this;
    if (!model.canAdd) return;
    model.words = [model.input.trim(), ...model.words];
    model.input = "";
  });

  readonly askToDelete = (word: string): void => {
    this.dialogDelegate.confirm({
      title: formatString(exampleStrings.deleteWord, word),
      message: exampleStrings.comesBack,
      answer: strings.delete,
      answerID: ExampleScreenIds.DELETE_BTN,
      isDestructive: true,
      onConfirm: () => this.delete(word),
    });
  };

  /**
   * Filtering makes a new array and leaves the old one untouched, so undo can simply put the old
   * one back. That also drops words added since the deletion.
   */
  private readonly delete = action((word: string) => {
    const { words } = this.model;
    this.model.words = words.filter((other) => other !== word);
    showSnackBar({
      text: exampleStrings.deleted,
      actionText: strings.undo,
      onAction: action(() => {
        this.model.words = words;
      }),
    });
  });
}
