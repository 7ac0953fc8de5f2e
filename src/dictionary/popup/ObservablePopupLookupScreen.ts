import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { compareText } from "@/core/text/compareText";
import type { ObservableTranslateFull } from "@/state/dictionary/ObservableTranslateFull";
import { ObservableDictionaryState } from "../documents/ObservableDictionaryState";
import { ObservableFamilyState } from "../documents/ObservableFamilyState";
import {
  type LookupDefinition,
  listDocumentDefinitions,
  listNativeDefinitions,
  listSourceDefinitions,
} from "./LookupDefinition";
import type { PopupRequest } from "./PopupRequest";

/** The look-up card over a text. Without `args` it is closed. */
export class ObservablePopupLookupScreen {
  @observableRef accessor args: PopupRequest | null = null;
  /** What is looked up, in small letters. */
  @observable accessor text = "";
  @observable accessor loading = true;
  @observableRef accessor translates: ObservableTranslateFull | null = null;
  readonly dictionaryState = new ObservableDictionaryState();
  readonly familyState = new ObservableFamilyState();

  /** The card shows the definitions in the learner's language. The choice stays for the next words. */
  @observable accessor isTranslated = true;
  @observable accessor indexSelectedDef = 0;
  /** The selected definition is turned to its translation. */
  @observable accessor translateState = false;
  /** English texts with their translations, which stay for the next look-ups. */
  readonly transTextCache = observable.map<string, string>();

  @observable accessor speakState = ActivityState.INACTIVE;
  @observable accessor copy = false;
  @observable accessor showDictionaryFull = false;
  @observable accessor showEditSubFull = false;

  /** `isGlobal`: the card stands for itself, over whatever screen asked for it. */
  constructor(readonly isGlobal = false) {}

  /** The text as the dictionary spells it, without the capital letter that began the sentence. */
  @computed get headWord(): string | undefined {
    const { dictionary } = this.dictionaryState;
    // The entry can also be that of another form of the word.
    return dictionary && compareText(dictionary._id, this.text) ? dictionary._id : undefined;
  }

  /** In the language that is learned: those of the translator first, then those of the dictionary. */
  @computed get definitions(): readonly LookupDefinition[] {
    const { dictionary } = this.dictionaryState;
    return [
      ...(this.translates ? listSourceDefinitions(this.translates) : []),
      ...(dictionary && this.headWord ? listDocumentDefinitions(dictionary) : []),
    ];
  }

  /** In the learner's own language. */
  @computed get translateDefinitions(): readonly LookupDefinition[] {
    return this.translates ? listNativeDefinitions(this.translates) : [];
  }

  /** The text itself when nobody could translate it. */
  get translateText(): string {
    return this.translates?.text || this.text;
  }

  /** A word without definitions of the chosen kind shows the others at once. */
  @computed get shownDefinitions(): readonly LookupDefinition[] {
    const { definitions, translateDefinitions } = this;
    const [wanted, others] = this.isTranslated
      ? [translateDefinitions, definitions]
      : [definitions, translateDefinitions];
    return wanted.length > 0 ? wanted : others;
  }

  get selectedDef(): LookupDefinition | undefined {
    return this.shownDefinitions[this.indexSelectedDef];
  }

  /** There is something to save. */
  get canAdd(): boolean {
    return this.selectedDef !== undefined || Boolean(this.translates?.text);
  }
}
