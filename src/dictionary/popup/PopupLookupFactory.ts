/*
 * Wires up the delegate behind a reader's look-up card. The caller supplies the two models and the
 * host, while the event bus, observer and root store come from the factory. The card's delegate
 * holds the delegate of the translate screen, built over the same translate model, so both work on
 * one state.
 */
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { createLookupDelegates } from "../translate/createLookupDelegates";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { TranslateScreenFactory } from "../translate/TranslateScreenFactory";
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
    // These two get the card's own model, whereas the translate screen's delegate below gets
    // `translateModel`; swapping the models would mix their state.
    const { translateFullDelegate, documentDelegate } = createLookupDelegates(eventBus, rootStore, model);
    return new PopupLookupDelegate(
      observer,
      model,
      translateModel,
      rootStore,
      this.createNavigatorDelegate(),
      new SpeakDelegate(rootStore),
      new TranslateScreenFactory(props, eventBus, observer).createScreenDelegate(translateModel),
      translateFullDelegate,
      documentDelegate,
      host,
    );
  }
}
