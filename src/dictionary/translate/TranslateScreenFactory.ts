/*
 * Wires up the delegate that translates a screen's text, giving it the word book, translation and
 * vocabulary delegates made from one event bus and root store.
 */
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import { ActiveBookDelegate } from "./ActiveBookDelegate";
import type { ObservableTranslateScreen } from "./ObservableTranslateScreen";
import { TranslateScreenDelegate } from "./TranslateScreenDelegate";

export class TranslateScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  createScreenDelegate(model: ObservableTranslateScreen): TranslateScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    // Made once and handed to both the word book's delegate and the screen's, so that they share
    // it. The word book's delegate gets only the `activeBook` part of the model.
    const dialogDelegate = this.createDialogDelegate();
    return new TranslateScreenDelegate(
      eventBus,
      model,
      rootStore,
      dialogDelegate,
      new ActiveBookDelegate(
        observer,
        eventBus,
        rootStore,
        this.createNavigatorDelegate(),
        dialogDelegate,
        model.activeBook,
      ),
      new TranslateFullDelegate(eventBus, rootStore),
      new AddVocabularyDelegate(eventBus, rootStore.setStore),
    );
  }
}
