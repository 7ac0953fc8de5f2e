/*
 * Builds the reader's delegate with the parts it works with, on top of the factory for the
 * translate box. The stores come from the root store in `props`, and the state comes from the
 * model passed in, which has to be the one the screen draws.
 */
import { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import { SuggestTextDelegate } from "../translate/SuggestTextDelegate";
import { TranslateLightBoxFactory } from "../translate/TranslateLightBoxFactory";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import type { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import { TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

export class TransReaderScreenFactory<Passed = object> extends TranslateLightBoxFactory<Passed> {
  createReaderDelegate(model: ObservableTransReaderScreen): TransReaderScreenDelegate {
    const { eventBus, props } = this;
    const { setStore, downloadStore, networkStore, userStore } = props.rootStore;
    // One dialog delegate serves both the AI chat and the dictionary prompt.
    const dialogDelegate = this.createDialogDelegate();
    // Kept in a variable because it is used twice: the reader gets it as a part of its own, and
    // the translate delegate gets its `reset` as `onReset`. With two instances, a reset would miss
    // the one the reader holds. It writes into the model's `aiExplainItem`.
    const explainDelegate = new ChatAIGetExplainAndExamDelegate(
      new ChatAIDelegate(eventBus, dialogDelegate, userStore),
      model.aiExplainItem,
    );
    return new TransReaderScreenDelegate(
      this.observer,
      eventBus,
      model,
      props.rootStore,
      new SuggestTextDelegate(eventBus, setStore),
      // Other dictionaries open over this screen, which stays.
      this.createScreenDelegate(model, () => {}, { source: "advTranslate", onReset: explainDelegate.reset }),
      new DictionaryPromptDelegate(
        eventBus,
        dialogDelegate,
        this.createNavigatorDelegate(),
        new DownloadDelegate(eventBus, downloadStore),
        networkStore,
      ),
      explainDelegate,
    );
  }
}
