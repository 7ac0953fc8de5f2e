/*
 * Drives the explain screen: it asks for the explanation, its simpler version and their
 * translations, and writes them to the model. Two switches in the model, simpler or not and which
 * translator, decide what is shown; up to four translations are kept side by side and only a
 * missing one is asked for. A finished request checks whether the language has been changed
 * meanwhile and whether the learner now looks at the other version. Speaking, saving words and
 * choosing languages also pass through here.
 */
import { action, runInAction } from "mobx";
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { formatString } from "@/core/strings/formatString";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import { getPhoneticSimpleAction } from "@/dictionary/phonetics/getPhoneticSimpleAction";
import { getExplainAndExamInText } from "@/state/ai/getExplainAndExamInText";
import { removeRepetition } from "@/state/ai/removeRepetition";
import { saveChoice } from "@/state/settings/saveChoice";
import type { PartSpeaker } from "@/state/speech/PartSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { aiStrings } from "../aiStrings";
import { type AiTools, createAiTools } from "../shared/createAiTools";
import { EXPLANATION_LANGUAGE } from "../shared/explanationLanguage";
import { getLanguageName } from "./getLanguageName";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

/** Has the AI explain a text as it was meant where the learner met it. */
export class AiExplainScreenDelegate {
  /**
   * Built around the model's own active book state, so what the saving of words changes there is
   * seen by the views of this screen.
   */
  readonly tools: AiTools;
  /** Grows with every choice of a language: translations that were asked for before it are not shown. */
  private choice = 0;
  private readonly model: ObservableAiExplainScreen;

  constructor(private readonly screen: OpenScreen<object, ObservableAiExplainScreen>) {
    this.model = screen.observableScreen;
    this.tools = createAiTools(screen, this.model.activeBook);
  }

  get speaker(): PartSpeaker {
    return this.tools.speaker;
  }

  /**
   * The three tasks run side by side and none is awaited, so a slow explanation holds up neither
   * the phonetics nor the book.
   */
  readonly init = (): void => {
    const { originText, context } = this.model;
    void this.fetchChatExplainAndExamApi(originText, context);
    void this.loadPhoneticAction(originText);
    this.tools.saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly fetchChatExplainAndExamApi = async (text: string, context: string): Promise<void> => {
    const { aiExplainState: state } = this.model;
    runInAction(() => {
      state.isExplainLoading = true;
      state.isExplainError = false;
    });
    // Without a context the text stands in for it: "plan" with an empty context is sent as Word
    // "plan" and Context "plan".
    const { message, error, disableTrans } = await this.tools.chatAIDelegate.fetchTextAI({
      promptName: "ai_explain_short_term",
      input: { Word: text, Context: context || text },
      stream: false,
    });
    const { explain, exam } = getExplainAndExamInText(message);
    runInAction(() => {
      state.isExplainLoading = false;
      // An answer from which no explanation can be drawn counts as a failure too. The return below
      // then leaves the texts as they were.
      state.isExplainError = Boolean(error) || !explain;
      if (state.isExplainError) return;
      state.explain = explain;
      state.exam = exam;
      // The answer can hold back the automatic translation, but not once the learner has chosen a
      // target language here. The example is not translated.
      if (!disableTrans || this.model.to) this.translate(explain, false);
    });
  };

  /** Asks only once for the simpler version. */
  readonly onMakeItSimple = async (): Promise<void> => {
    const { aiExplainState: state, originText } = this.model;
    // Switched before anything is asked for, so that the view turns to the simpler version at once
    // and can show that it is loading.
    runInAction(() => {
      state.isMakeItSimple = true;
    });
    if (state.makeItSimple) {
      this.translateShown();
      return;
    }
    // Pressing again during the request only switches the view; the answer under way will fill it.
    if (state.isMakeItSimpleLoading) return;
    runInAction(() => {
      state.isMakeItSimpleLoading = true;
      state.isMakeItSimpleError = false;
    });
    const { message, error, disableTrans } = await this.tools.chatAIDelegate.fetchTextAI({
      promptName: "ai_explain_make_it_simple",
      input: { Text: originText },
      stream: false,
    });
    runInAction(() => {
      state.isMakeItSimpleLoading = false;
      state.isMakeItSimpleError = Boolean(error) || !message;
      if (state.isMakeItSimpleError) return;
      state.makeItSimple = message;
      if (!disableTrans || this.model.to) this.translate(message, true);
    });
  };

  readonly onShowOrigin = action((): void => {
    this.model.aiExplainState.isMakeItSimple = false;
    this.translateShown();
  });

  /**
   * Repeats the request for the version on show. After a failure the simpler version is still
   * empty, so onMakeItSimple gets past its early return and asks again.
   */
  readonly onTryAgain = (): void => {
    const { aiExplainState, originText, context } = this.model;
    if (aiExplainState.isMakeItSimple) void this.onMakeItSimple();
    else void this.fetchChatExplainAndExamApi(originText, context);
  };

  readonly onChangeTab = action((): void => {
    const { aiTransState } = this.model;
    aiTransState.tab = aiTransState.tab === "AI" ? "google" : "AI";
    this.translateShown();
  });

  /** Asks the chosen translator for what it has not translated yet. */
  readonly translateShown = (): void => {
    const { aiExplainState, translation } = this.model;
    if (!translation) this.translate(aiExplainState.text, aiExplainState.isMakeItSimple);
  };

  /**
   * Does nothing while there is no text yet. A tab changed before the explanation arrives is still
   * respected, because the tab is read here, at the time of translating.
   */
  readonly translate = (text: string, isSimple: boolean): void => {
    if (!text || !this.hasTranslation) return;
    if (this.model.aiTransState.tab === "AI") void this.fetchChatApiTrans(text, isSimple);
    else void this.onTranslate(text, isSimple);
  };

  /**
   * Each part has its own language: for a Chinese word explained in English to a Vietnamese reader
   * these are zh, en and vi.
   */
  readonly speakText = (part: "text" | "explanation" | "translation", text: string): void => {
    const languages = { text: this.getFrom(), explanation: EXPLANATION_LANGUAGE, translation: this.getTo() };
    this.speaker.speakText(part, text, languages[part]);
  };

  readonly checkAdded = (definition: string): boolean =>
    this.tools.saveWordDelegate.checkAdded(this.model.originText, definition);

  /**
   * The example is the one that came with the explanation, even if the definition being saved is
   * the simpler version or a translation.
   */
  readonly addWord = (definition: string): Promise<boolean> => {
    const { originText: text, context, txtPhonetic: pronunciation, aiExplainState } = this.model;
    const word = { text, definition, example: aiExplainState.exam, context, pronunciation };
    return this.tools.saveWordDelegate.addWord(word, "ai_explain");
  };

  readonly goToListOnlineTranslate = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.WEB_DICTIONARY_SCREEN, { text: this.model.originText });

  readonly goToWordHunt = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.WORD_HUNT_SCREEN, { text: this.model.originText });

  get hasTranslation(): boolean {
    return this.getTo() !== EXPLANATION_LANGUAGE;
  }

  /** On until the learner turns it off: it is what they have come for. */
  get showEnglishMeaning(): boolean {
    return this.screen.rootStore.userStore.settings.showEnglishMeaning ?? true;
  }

  /**
   * An unset choice counts as on, so the first press saves false.
   */
  readonly changeShowEnglishMeaning = (): void => {
    void saveChoice(this.screen, { [UserExtraDataName.SHOW_ENGLISH_MEANING]: !this.showEnglishMeaning });
  };

  getFrom(): string {
    return getLookupLanguages(this.screen.rootStore, this.model.from)[0];
  }

  /**
   * The choice made on this screen comes first, then the native language from the settings, then
   * the second of the lookup languages. Empty strings are passed over as well, which is why the
   * model can use one for "not chosen".
   */
  getTo(): string {
    const { rootStore } = this.screen;
    return this.model.to || rootStore.userStore.settings.nativeLanguage || getLookupLanguages(rootStore)[1];
  }

  readonly selectLang = (isSource = true): void => {
    const { navigatorDelegate, dialogDelegate } = this.screen;
    const current = isSource ? this.getFrom() : this.getTo();
    // Picking the current language only closes the menu; going on would throw away translations
    // that are still right.
    const choose = (code: string) => () => {
      dialogDelegate.dismiss();
      if (code !== current) this.setLanguage(isSource ? "from" : "to", code);
    };
    navigatorDelegate.showSelectionMenu({
      title: formatString(strings.Select_language, isSource ? aiStrings.source : aiStrings.target),
      selectedIds: [current],
      items: new Map(
        languageTable.map(({ code }) => [
          code,
          { testID: "langTestID", text: nameLanguage(code), onPress: choose(code) },
        ]),
      ),
    });
  };

  /**
   * The counter grows and the state is cleared in one action. Clearing also resets the loading
   * flags, without which the new translation would be refused as already running; the counter
   * keeps the older requests from writing their answers into the cleared state.
   */
  private readonly setLanguage = action((side: "from" | "to", code: string): void => {
    this.choice++;
    this.model[side] = code;
    this.model.aiTransState.clear();
    this.speaker.stop();
    this.translateShown();
  });

  private async loadPhoneticAction(text: string): Promise<void> {
    // The table knows English words only.
    if (this.getFrom() !== "en") return;
    const phonetic = await getPhoneticSimpleAction(this.screen.eventBus, text);
    // Code after an await no longer runs inside an action, so writes to the model need one of
    // their own.
    runInAction(() => {
      this.model.txtPhonetic = phonetic;
    });
  }

  private async onTranslate(text: string, isSimple: boolean): Promise<void> {
    const { aiTransState: state } = this.model;
    // One request at a time for this translator. If the other version is wanted meanwhile,
    // translateOther makes up for it at the end.
    if (state.isTransGGLoading) return;
    runInAction(() => {
      state.isTransGGLoading = true;
      state.isTransGGError = false;
    });
    // Remembered before the wait and compared after it. If it was 0 here and a language has been
    // chosen since, this.choice is 1 and the answer is dropped.
    const { choice } = this;
    // Undefined after a failure.
    const translated = await this.tools.translateFullDelegate
      .translate(text, EXPLANATION_LANGUAGE, this.getTo())
      .then(
        (found) => removeRepetition(found.text ?? "", text),
        () => undefined,
      );
    // The loading flag is left alone, since it may by now belong to a newer request.
    if (choice !== this.choice) return;
    runInAction(() => {
      state.isTransGGLoading = false;
      // Only undefined means failure. An empty string is an answer in which nothing but a
      // repetition was found.
      state.isTransGGError = translated === undefined;
      if (translated === undefined) return;
      state[isSimple ? "transMakeItSimpleGG" : "transGG"] = translated;
      this.translateOther(isSimple);
    });
  }

  private async fetchChatApiTrans(text: string, isSimple: boolean): Promise<void> {
    const { aiTransState: state } = this.model;
    if (state.isTransAILoading) return;
    runInAction(() => {
      state.isTransAILoading = true;
      state.isTransAiError = false;
    });
    const { choice } = this;
    const { message, error } = await this.tools.chatAIDelegate.fetchTextAIMore({
      promptName: "ai_explain_translate",
      input: { Text: text, Language: getLanguageName(this.getTo()) },
      stream: false,
    });
    // The same test as for the other translator: an answer in the former language must neither be
    // stored nor end the loading of the new one.
    if (choice !== this.choice) return;
    runInAction(() => {
      state.isTransAILoading = false;
      state.isTransAiError = Boolean(error);
      state[isSimple ? "transMakeItSimpleAI" : "transAI"] = message;
      if (!error) this.translateOther(isSimple);
    });
  }

  /** The learner may have turned to the other version while this one was being translated. */
  private translateOther(isSimple: boolean): void {
    // If the explanation has just been translated while the simpler version is on show, that one
    // is asked for now, provided its text is there and its translation is not.
    if (this.model.aiExplainState.isMakeItSimple !== isSimple) this.translateShown();
  }
}

/**
 * What a block of the screen needs: the model to read from and the delegate to call.
 */
export interface ExplainBlockProps {
  observableScreen: ObservableAiExplainScreen;
  screenDelegate: AiExplainScreenDelegate;
}
