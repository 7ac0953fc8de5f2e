/*
 * Tests how the dictionary, suggestion and translation delegates send their requests and take in
 * the answers. No server or saga replies: `open` builds an event bus on a middleware whose last
 * step writes actions into `sent`. A test lets a delegate send its request, reads it there, and
 * then dispatches the succeeded action itself. Answers take the same middleware, so they reach the
 * delegates through the bus, and the tests wait until idle before they look at the state.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { WordClass } from "@/core/enums/WordClass";
import { EventBusFactory } from "@/core/events/EventBusFactory";
import { EventFacade } from "@/core/events/EventFacade";
import { whenIdle } from "@/core/testing/whenIdle";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  ObservableSuggestionsPickerScreen,
  SuggestionsPickerScreenDelegate,
} from "../suggestions/SuggestionsPickerScreenDelegate";
import { DictionaryEntryDelegate } from "./DictionaryEntryDelegate";
import {
  DictionaryPickerScreenDelegate,
  ObservableDictionaryPickerScreen,
} from "./DictionaryPickerScreenDelegate";
import { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";
import { ObservableTranslationListState } from "./ObservableTranslationListState";
import { TranslationListDelegate } from "./TranslationListDelegate";

/**
 * Two pronunciations, so that the suggestions test can have one in the form already and one still
 * to add.
 */
const entry = {
  vocabularyTerm: "dog",
  definitions: [{ meaning: "con chó", wordClasses: [WordClass.NOUN], source: "wiktionary" }],
  categories: [],
  tags: [],
  ipa: ["dɔg", "dɒg"],
  sources: ["wiktionary"],
};

/**
 * Makes a fresh bus and stores for each call, so nothing is shared between tests. The learner
 * knows Vietnamese unless a test says otherwise.
 */
function open(learningLanguageCode: string, nativeLanguage = "vi") {
  const facade = new EventFacade();
  const sent: { type: string; payload: unknown }[] = [];
  // The last step of the chain: it records the action and returns it, with no reducer behind it.
  const dispatch = facade.getMiddleware()({ dispatch: () => {}, getState: () => {} } as never)((action) => {
    sent.push(action as never);
    return action;
  });
  const bus = new EventBusFactory({ dispatch }, facade).createBus();
  // English can be looked up with meanings in Vietnamese or in English. Any other native language,
  // such as French, has no pair here.
  const pairs = ["vi", "en"].map((translatedToLanguageCode) => ({
    learningLanguageCode: "en",
    translatedToLanguageCode,
    builtInDictionary: true,
  }));
  const stores = {
    setStore: { currentSet: { learningLanguageCode, storedTranslatedToLanguageCode: "en" } },
    userStore: { settings: { nativeLanguage } },
    remoteConfigStore: { remoteConfig: { supportedLanguagePairs: pairs } },
  };
  return {
    parts: { eventBus: bus, rootStore: stores },
    dispatch,
    sent,
    // Resolves after the handlers have run, so a test can check the state right after awaiting it.
    answer: async (payload: PayloadOf<ActionType.DICTIONARY__GET_ENTRY_SUCCEEDED>) => {
      dispatch(createAction(ActionType.DICTIONARY__GET_ENTRY_SUCCEEDED, payload));
      await whenIdle();
    },
  };
}

test("a definition is handed back once, and is looked up in the language the learner knows", async () => {
  const { parts, sent, answer } = open("en");
  const model = new ObservableDictionaryPickerScreen();
  const onPick = jest.fn();
  const delegate = new DictionaryPickerScreenDelegate(
    createFakeScreen({ ...parts, observableScreen: model, passedProps: { currentTerm: "dog", onPick } }),
  );
  // The request must be sent at once, as the next line reads it without waiting.
  delegate.fetchDictionaryEntry();
  expect(sent[0]?.payload).toEqual({
    searchTerm: "dog",
    searchTermLanguageCode: "en",
    translatedToLanguageCode: "vi",
  });
  await answer({ dictionaryEntry: entry });
  const definition = model.dictionaryEntryState.dictionaryEntry!.definitions[0]!;
  // Picked twice on purpose. The pick marks the definition as added, and the second one must not
  // call `onPick` again.
  delegate.onPickDictionaryDefinition(definition);
  delegate.onPickDictionaryDefinition(definition);
  // What is handed back equals the plain definition of the entry: an `isAdded` of true in it would
  // fail this check.
  expect(onPick.mock.calls).toEqual([[entry.definitions[0]]]);
  expect(definition.isAdded).toBe(true);
  // Clearing has to do both: tell the rest of the app through an action and empty the state of
  // this screen.
  delegate.clearDictionaryEntry();
  expect(sent.at(-1)?.type).toBe(ActionType.DICTIONARY__CLEAR_ENTRY);
  expect(model.dictionaryEntryState.dictionaryEntry).toBeNull();
});

test("a set of any language asks for one, and words are never translated into themselves", () => {
  const { parts, sent } = open("any");
  const state = new ObservableDictionaryEntryState();
  new DictionaryEntryDelegate(createFakeScreen(parts), state).fetchDictionaryEntry("dog");
  // With "any" as the language to learn there is nothing to look the word up in, so the state gets
  // an error and no request goes out.
  expect(state.fetchError.get()).toBe("DICTIONARY__SPECIFIC_LANAGUAGE_REQUIRED");
  expect(sent).toEqual([]);
  // Opens new stores for each pair of languages. A learner of English who knows English has
  // nothing to translate; one who knows Vietnamese, the default, has.
  const canTranslate = (...languages: Parameters<typeof open>) =>
    new TranslationListDelegate(
      createFakeScreen(open(...languages).parts),
      new ObservableTranslationListState(),
    ).canTranslate();
  expect(canTranslate("en", "en")).toBe(false);
  expect(canTranslate("en")).toBe(true);
});

test("suggestions know what the form has already", async () => {
  const { parts, answer } = open("en");
  // Holds the first of the two pronunciations of the entry, so its button must start as added.
  const currentVocabularyText = "dog\n[ipa: dɔg]";
  const observableScreen = new ObservableSuggestionsPickerScreen(currentVocabularyText);
  const state = observableScreen.suggestionListState;
  // Stands in for the form: it returns the text with the chosen field appended. Choosing "dɒg"
  // gives "dog\n[ipa: dɔg]\n[ipa: dɒg]", and then both buttons count as added.
  const onSelect = (name: string, value: string) => `${state.currentVocabularyText}\n[${name}: ${value}]`;
  const passedProps = { currentVocabularyText, onSelect };
  const delegate = new SuggestionsPickerScreenDelegate(
    createFakeScreen({ ...parts, observableScreen, passedProps }),
  );
  delegate.fetchSuggestions();
  await answer({ dictionaryEntry: entry });
  // Reads the flags anew at each call, over all groups in a row, so it also proves that there are
  // exactly two buttons.
  const getAdded = () => state.suggestions.flatMap(({ buttons }) => buttons.map(({ isAdded }) => isAdded));
  expect(state.suggestions[0]).toMatchObject({ name: "ipa" });
  expect(getAdded()).toEqual([true, false]);
  delegate.onSelectSuggestion("ipa", "dɒg");
  expect(getAdded()).toEqual([true, true]);
  expect(state.attributions).toEqual([
    {
      sourceName: "Wiktionary",
      sourceLink: "https://en.wiktionary.org/wiki/dog",
      license: "CC SA-BY 3.0",
      licenseLink: "https://creativecommons.org/licenses/by-sa/3.0/",
    },
  ]);
});

test("a word in either language is translated to a term and its meaning, each once", async () => {
  const { parts, sent, dispatch } = open("en");
  const state = new ObservableTranslationListState();
  const delegate = new TranslationListDelegate(createFakeScreen(parts), state);
  // Each search sends two requests, one for each direction. The older search therefore has places
  // 0 and 1 in `sent`, and the newer one 2 and 3.
  delegate.translateBidirection("bò");
  delegate.translateBidirection("mèo");
  // Answers the request at a place in `sent`. The answers are recorded behind the four requests,
  // so the places stay valid.
  const answer = async (index: number, translatedText: string) => {
    const { requestId, payload } = sent[index] as {
      requestId?: string;
      payload: { languageCodePair: string };
    };
    // The reply takes its direction from the request: "en-vi" is split into "en" as the source and
    // "vi" as the target.
    const [sourceLanguageCode = "", translatedLanguageCode = ""] = payload.languageCodePair.split("-");
    const languages = { sourceLanguageCode, translatedLanguageCode };
    const translations = [{ ...languages, sourceText: "mèo", translatedText, translatedBy: "google" }];
    const type = ActionType.TRANSLATION__TRANSLATE_BIDIRECTION_SUCCEEDED;
    // The request id is copied to the answer, as it is what ties an answer to one of several open
    // requests.
    dispatch({ ...createAction(type, { translations }), requestId });
    await whenIdle();
  };
  // The answers to the older search come too late.
  await answer(0, "cow");
  await answer(1, "cow");
  expect(state.translations).toBeNull();
  // Handed back unchanged by the translator, who took it for English.
  await answer(2, "mèo");
  await answer(3, "cat");
  // The request at place 3 turned "mèo" into "cat". The result is expected the other way round,
  // with the English word as the term and the Vietnamese one as its meaning.
  expect(state.translations).toMatchObject([{ sourceText: "cat", translatedText: "mèo" }]);
});

test("who gets meanings in the language that they learn is shown what its dictionary says", async () => {
  // There is no pair for French, so the meanings come in English, the language being learned.
  const { parts, sent, answer } = open("en", "fr");
  const state = new ObservableTranslationListState();
  void new TranslationListDelegate(createFakeScreen(parts), state).translateBidirection("dog");
  // The first request goes to the dictionary instead of the translator, with English on both
  // sides.
  expect(sent[0]).toMatchObject({
    type: ActionType.DICTIONARY__GET_ENTRY,
    payload: { searchTerm: "dog", searchTermLanguageCode: "en", translatedToLanguageCode: "en" },
  });
  await answer({
    dictionaryEntry: { ...entry, definitions: [{ ...entry.definitions[0]!, meaning: "A pet" }] },
  });
  // The meaning from the dictionary takes the place of a translation.
  expect(state.translations).toMatchObject([{ sourceText: "dog", translatedText: "A pet" }]);
});
