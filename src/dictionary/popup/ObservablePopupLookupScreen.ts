import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { compareText } from "@/core/text/compareText";
import { normalizeText } from "@/core/text/normalizeText";
import { ObservableDictionaryState, ObservableFamilyState } from "../documents/ObservableLookupState";
import { isSameWord } from "../isSameWord";
import type { FoundPhrase } from "../sentence/findPhrase";
import type { SentencePlace } from "../sentence/matchSign";
import { rankMeanings } from "../sentence/rankMeanings";
import type { WordMap } from "../sentence/WordMap";
import { beginWithSaid } from "../sentence/weighTranslation";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";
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

/** Each meaning stands once. Two of one translation are told apart by what they mean. */
function listPages(definitions: readonly LookupDefinition[]): LookupPage[] {
  const pages = new Map<string, LookupPage>();
  for (const item of definitions) {
    const { type, definition, isNative, note } = item;
    const key = normalizeText(isNative && note ? `${definition} ${type}` : definition);
    if (key && !pages.has(key)) pages.set(key, { ...item, key });
  }
  return [...pages.values()];
}

/** What was read around the tapped word. */
interface Surroundings {
  place?: SentencePlace;
  map?: WordMap;
}

/** The look-up card over a text. Without `args` it is closed. */
export class ObservablePopupLookupScreen {
  @observableRef accessor args: PopupRequest | null = null;
  /** What is looked up, in small letters: the tapped word, or its phrase. */
  @observable accessor text = "";
  @observable accessor word = "";
  /** The translator has not answered yet. */
  @observable accessor loading = true;
  /** The first moments of the look-up are over: the card shows whatever it has. */
  @observable accessor hasWaited = false;
  @observable accessor isDictionaryOnDevice = false;
  /** The sentence of the tapped word, once it was read. */
  @observableRef accessor surroundings: Surroundings | undefined;
  /** The phrase that the tapped word belongs to there: "take off" for "take". */
  @observableRef accessor phrase: FoundPhrase | undefined;
  /** The card shows the phrase, not the word alone. */
  @observable accessor isPhrase = false;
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
    const [fitting] = this.translateDefinitions;
    if (!fitting) return listPages(this.arrange(meanings));
    // The English line of the translation that fits, then those of the same word and word class.
    const rank = ({ type, headWord, definition }: LookupDefinition) => {
      if (definition === fitting.note) return 0;
      return type === fitting.type && headWord === fitting.headWord ? 1 : 2;
    };
    return listPages([...meanings].sort((a, b) => rank(a) - rank(b)));
  }

  /** In the learner's own language, the meaning that the word has in its sentence first: it is what gets saved. */
  @computed get translateDefinitions(): readonly LookupPage[] {
    const meanings = this.translates ? listNativeDefinitions(this.translates) : [];
    const sentence = this.args?.translation;
    const pages = listPages(this.isReversed ? meanings : this.arrange(meanings));
    if (!sentence || this.isReversed) return pages;
    return pages.map((page) => ({ ...page, definition: beginWithSaid(page.definition, sentence) }));
  }

  private arrange(meanings: readonly LookupDefinition[]): readonly LookupDefinition[] {
    const { surroundings, place, args } = this;
    if (!place || meanings.length < 2) return meanings;
    return rankMeanings(place, meanings, { map: surroundings?.map, translation: args?.translation });
  }

  /** Where the word, or the phrase, stands in its sentence. */
  get place(): SentencePlace | undefined {
    const { surroundings, phrase, isPhrase } = this;
    const place = surroundings?.place;
    return place && isPhrase && phrase ? { ...place, first: phrase.first, last: phrase.last } : place;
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
