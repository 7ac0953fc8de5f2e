import { createSpeakDelegate } from "@/state/speech/createSpeakDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { TranslateScreenFactory } from "../translate/TranslateScreenFactory";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import { type PopupHost, PopupLookupDelegate } from "./PopupLookupDelegate";

/** Builds the look-up card of a reader. */
export class PopupLookupFactory<Passed = object> extends ScreenFactory<Passed> {
  createScreenDelegate(
    model: ObservablePopupLookupScreen,
    translateModel: ObservableTranslateScreen,
    host: PopupHost,
  ): PopupLookupDelegate {
    const { props, eventBus, observer } = this;
    const { rootStore } = props;
    const translateFullDelegate = new TranslateFullDelegate(eventBus, rootStore);
    return new PopupLookupDelegate(
      observer,
      model,
      translateModel,
      rootStore,
      this.createNavigatorDelegate(),
      createSpeakDelegate(rootStore),
      new TranslateScreenFactory(props, eventBus, observer).createScreenDelegate(translateModel),
      translateFullDelegate,
      new DocumentDelegate(
        translateFullDelegate,
        rootStore.downloadStore,
        model.dictionaryState,
        model.familyState,
      ),
      host,
    );
  }
}
