import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { compareText } from "@/core/text/compareText";
import { normalizeText } from "@/core/text/normalizeText";
import { ObservableDictionaryState, ObservableFamilyState } from "../documents/ObservableLookupState";
import { isSameWord } from "../isSameWord";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";
import { arrangeMeanings, findFitting } from "./arrangeMeanings";
import {
  type LookupDefinition,
  listDocumentDefinitions,
  listNativeDefinitions,
  listSourceDefinitions,
} from "./LookupDefinition";
import type { PopupRequest } from "./PopupRequest";

/** One page of the card. */
interface LookupPage extends LookupDefinition {
  /** Stays the same when later answers add to the page. */
  key: string;
}

/** Two lines of the card on a small phone. */
const MAX_LENGTH = 44;

/** Each meaning stands once. Translations of one word class share a page, as far as it has room and they may. */
function listPages(definitions: readonly LookupDefinition[], areSeparate = false): LookupPage[] {
  const said = new Set<string>();
  const pages: LookupPage[] = [];
  for (const item of definitions) {
    const { type, headWord, definition, isNative } = item;
    const key = normalizeText(definition);
    if (!key || said.has(key)) continue;
    said.add(key);
    const page =
      isNative && !areSeparate
        ? pages.findLast((other) => other.type === type && other.headWord === headWord)
        : undefined;
    const line = `${page?.definition}, ${definition}`;
    if (page && line.length <= MAX_LENGTH) page.definition = line;
    else pages.push({ ...item, key });
  }
  return pages;
}

/** The look-up card over a text. Without `args` it is closed. */
export class ObservablePopupLookupScreen {
  @observableRef accessor args: PopupRequest | null = null;
  /** What is looked up, in small letters. */
  @observable accessor text = "";
  /** The translator has not answered yet. */
  @observable accessor loading = true;
  /** The first moments of the look-up are over: the card shows whatever it has. */
  @observable accessor hasWaited = false;
  @observable accessor isDictionaryOnDevice = false;
  /** What the word is in its sentence, once that is known. */
  @observable accessor wordClass: string | undefined;
  /** The text is explained in the language that is learned: each translation is a word to save. */
  @observable accessor isReversed = false;
  @observableRef accessor translates: ObservableTranslateFull | null = null;
  readonly dictionaryState = new ObservableDictionaryState();
  readonly familyState = new ObservableFamilyState();

  /** The card shows the definitions in the learner's language. The choice stays for the next words. */
  @observable accessor isTranslated = true;
  /** The page that the learner is reading. Answers that come later do not move the card off it. */
  @observableRef accessor held: LookupPage | undefined;
  /** The selected definition is turned to its translation. */
  @observable accessor translateState = false;
  /** How far the translations of definitions are, by the keys of `transTextCache`. */
  readonly transTextStates = observable.map<string, "loading" | "offline" | "failed">();
  /** English texts with their translations, which stay for the next look-ups. */
  readonly transTextCache = observable.map<string, string>();

  @observable accessor speakState = ActivityState.INACTIVE;
  @observable accessor copy = false;
  @observable accessor showDictionaryFull = false;
  @observable accessor showEditSubFull = false;

  /** `isGlobal`: the card stands for itself, over whatever screen asked for it. */
  constructor(readonly isGlobal = false) {}

  /**
   * The text as the dictionary spells it: with the capital of a name, without the one that began the sentence. Nothing
   * for a text that it doesn't know.
   */
  @computed get headWord(): string | undefined {
    const { selectedDef, translates, dictionaryState } = this;
    const word = selectedDef?.headWord || translates?.source._id || dictionaryState.dictionary?._id;
    if (!word || compareText(word, this.text)) return word;
    // Another form of it: "Walked" began the sentence, "Americans" did not.
    return word === word.toLowerCase() ? this.text : undefined;
  }

  /** In the language that is learned: those of the translator first, then those of the dictionary. */
  @computed get definitions(): readonly LookupPage[] {
    const { dictionary } = this.dictionaryState;
    // Two answers of the network that come one just after the other would make the card flicker.
    const isEarly = this.loading && !this.hasWaited && !this.isDictionaryOnDevice;
    const meanings = [
      ...(this.translates ? listSourceDefinitions(this.translates) : []),
      ...(dictionary && !isEarly ? listDocumentDefinitions(dictionary) : []),
    ];
    const { fitting, wordClass } = this;
    const first = meanings.find(({ type, headWord }) =>
      fitting ? type === fitting.type && headWord === fitting.headWord : type === wordClass,
    );
    return listPages(arrangeMeanings(meanings, first));
  }

  /** In the learner's own language. */
  @computed get translateDefinitions(): readonly LookupPage[] {
    return listPages(arrangeMeanings(this.nativeMeanings, this.fitting), this.isReversed);
  }

  @computed private get nativeMeanings(): readonly LookupDefinition[] {
    return this.translates ? listNativeDefinitions(this.translates) : [];
  }

  /** The translation that the word has in its sentence: the card begins with it, and it is what gets saved. */
  @computed private get fitting(): LookupDefinition | undefined {
    const { args, wordClass } = this;
    return findFitting(this.nativeMeanings, { translation: args?.translation, wordClass });
  }

  /** Empty when nobody could translate the text, which the translator then gives back as it was. */
  get translateText(): string {
    const text = this.translates?.text ?? "";
    return compareText(text, this.text) ? "" : text;
  }

  /** A word without definitions of the chosen kind shows the others at once. */
  @computed get shownDefinitions(): readonly LookupPage[] {
    const { definitions, translateDefinitions, held } = this;
    const [wanted, others] = (held ? held.isNative : this.isTranslated)
      ? [translateDefinitions, definitions]
      : [definitions, translateDefinitions];
    return wanted.length > 0 ? wanted : others;
  }

  get indexSelectedDef(): number {
    return Math.max(
      this.shownDefinitions.findIndex(({ key }) => key === this.held?.key),
      0,
    );
  }

  get selectedDef(): LookupPage | undefined {
    return this.shownDefinitions[this.indexSelectedDef];
  }

  /** The word that the selected definition explains, where the tapped one is another form of it. */
  get baseWord(): string | undefined {
    const word =
      this.selectedDef?.headWord || this.translates?.source._id || this.dictionaryState.dictionary?._id;
    return word && !isSameWord(this.text, word) ? word : undefined;
  }

  /** An answer may still come. */
  get isSearching(): boolean {
    return this.loading || this.dictionaryState.translateState === ActivityState.ACTIVE;
  }
}
