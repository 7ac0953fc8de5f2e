/*
 * Assembles the picker's delegate from the model, the passed parameters and the shared event bus
 * and store.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { PickedDefinition } from "../form/VocabularyFormDelegate";
import { DictionaryEntryDelegate } from "./DictionaryEntryDelegate";
import { DictionaryPickerScreenDelegate } from "./DictionaryPickerScreenDelegate";
import type { ObservableDictionaryPickerScreen } from "./ObservableDictionaryPickerScreen";
import { TranslationListDelegate } from "./TranslationListDelegate";

export interface DictionaryPickerParams {
  /** Without its extra fields. */
  currentTerm: string;
  /**
   * Called once for each row that is picked, so one opening of the picker may add several
   * definitions.
   */
  onPick(picked: PickedDefinition): void;
}

export class DictionaryPickerScreenFactory extends ScreenFactory<DictionaryPickerParams> {
  /**
   * The model must be the one on screen, since the states for the look-up and the translations are
   * both taken from it.
   */
  createScreenDelegate(model: ObservableDictionaryPickerScreen): DictionaryPickerScreenDelegate {
    const { rootStore, passedProps } = this.props;
    return new DictionaryPickerScreenDelegate(
      model,
      new DictionaryEntryDelegate(this.eventBus, rootStore, model.dictionaryEntryState),
      new TranslationListDelegate(this.eventBus, rootStore, model.translationListState),
      passedProps.onPick,
    );
  }
}
