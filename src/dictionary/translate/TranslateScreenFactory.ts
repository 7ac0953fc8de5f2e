import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import { ActiveBookDelegate } from "./ActiveBookDelegate";
import type { ObservableTranslateScreen } from "./ObservableTranslateScreen";
import { TranslateScreenDelegate } from "./TranslateScreenDelegate";

export class TranslateScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  createScreenDelegate(model: ObservableTranslateScreen): TranslateScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    return new TranslateScreenDelegate(
      observer,
      eventBus,
      model,
      rootStore,
      this.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      new ActiveBookDelegate(eventBus, rootStore, this.createNavigatorDelegate(), model.activeBook),
      new TranslateFullDelegate(eventBus, rootStore),
      new AddVocabularyDelegate(eventBus, rootStore.setStore),
    );
  }
}
