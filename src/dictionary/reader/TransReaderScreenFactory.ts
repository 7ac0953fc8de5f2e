import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import { SuggestTextDelegate } from "../translate/SuggestTextDelegate";
import { TranslateLightBoxFactory } from "../translate/TranslateLightBoxFactory";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import type { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import { TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

export class TransReaderScreenFactory<Passed = object> extends TranslateLightBoxFactory<Passed> {
  createReaderDelegate(model: ObservableTransReaderScreen): TransReaderScreenDelegate {
    const { eventBus, props } = this;
    const { setStore, downloadStore, historySearchStore } = props.rootStore;
    return new TransReaderScreenDelegate(
      eventBus,
      model,
      historySearchStore,
      new SuggestTextDelegate(eventBus, setStore),
      // Other dictionaries open over this screen, which stays.
      this.createScreenDelegate(model, () => {}),
      new DictionaryPromptDelegate(
        eventBus,
        this.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
        this.createNavigatorDelegate(),
        new DownloadDelegate(eventBus, downloadStore),
      ),
    );
  }
}
