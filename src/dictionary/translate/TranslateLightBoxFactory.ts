/*
 * Assembles the delegate of the translator from what the screen factory holds: the event bus, the
 * observer and the root store. The caller supplies the model, the way to close, and a host if it
 * has one.
 */
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { createLookupDelegates } from "./createLookupDelegates";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { type TranslateHost, TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";
import { TranslateScreenFactory } from "./TranslateScreenFactory";

/** `close` hides the light box, as a screen of its own or where another screen draws it. */
export class TranslateLightBoxFactory<Passed = object> extends ScreenFactory<Passed> {
  createScreenDelegate(
    model: ObservableTranslateLightBox,
    close: () => void,
    host?: TranslateHost,
  ): TranslateLightBoxDelegate {
    // The nested screen factory gets these same three, so that it works on the same bus and store.
    const { props, eventBus, observer } = this;
    const { rootStore } = props;
    // The look-up delegates are bound to the model that the result view draws from.
    const { translateFullDelegate, documentDelegate } = createLookupDelegates(eventBus, rootStore, model);
    return new TranslateLightBoxDelegate(
      model,
      rootStore,
      this.createNavigatorDelegate(),
      new SpeakDelegate(rootStore),
      new TranslateScreenFactory(props, eventBus, observer).createScreenDelegate(model),
      translateFullDelegate,
      documentDelegate,
      close,
      host,
    );
  }
}
