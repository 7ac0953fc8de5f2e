import { createSpeakDelegate } from "@/state/speech/createSpeakDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";
import { TranslateScreenFactory } from "./TranslateScreenFactory";

/** `close` hides the light box, as a screen of its own or where another screen draws it. */
export class TranslateLightBoxFactory<Passed = object> extends ScreenFactory<Passed> {
  createScreenDelegate(model: ObservableTranslateLightBox, close: () => void): TranslateLightBoxDelegate {
    const { props, eventBus, observer } = this;
    const { rootStore } = props;
    const translateFullDelegate = new TranslateFullDelegate(eventBus, rootStore);
    return new TranslateLightBoxDelegate(
      model,
      rootStore,
      this.createNavigatorDelegate(),
      createSpeakDelegate(rootStore),
      new TranslateScreenFactory(props, eventBus, observer).createScreenDelegate(model),
      translateFullDelegate,
      new DocumentDelegate(
        translateFullDelegate,
        rootStore.downloadStore,
        model.dictionaryState,
        model.familyState,
      ),
      close,
    );
  }
}
