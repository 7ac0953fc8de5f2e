import { action, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import { getPhoneticSimpleAction } from "@/dictionary/phonetics/getPhoneticSimpleAction";
import { getExplainAndExamInText } from "@/state/ai/getExplainAndExamInText";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { PartSpeaker } from "@/state/speech/PartSpeaker";
import { aiStrings } from "../aiStrings";
import type { AiParts } from "../shared/AiScreenFactory";
import { getLanguageName } from "./getLanguageName";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

const toKey = (text: string): string => removeSpecialCharacters(text, true);

/** Has the AI explain a text as it was meant where the learner met it. */
export class AiExplainScreenDelegate {
  /** Grows with every choice of a language: translations that were asked for before it are not shown. */
  private choice = 0;

  constructor(
    private readonly model: ObservableAiExplainScreen,
    private readonly parts: AiParts,
  ) {}

  get speaker(): PartSpeaker {
    return this.parts.speaker;
  }

  readonly init = (): void => {
    const { originText, context } = this.model;
    this.getChatExplainAndExamApi(originText, context);
    this.loadPhoneticAction(originText);
    this.parts.saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly getChatExplainAndExamApi = action((text: string, context: string): void => {
    const { aiExplainState: state } = this.model;
    state.isExplainLoading = true;
    state.isExplainError = false;
    const input = { Word: text, Context: context || text };
    this.parts.chatAIDelegate.fetchTextAI(
      { promptName: "ai_explain_short_term", input, stream: false },
      action(({ message, error, disableTrans }) => {
        const { explain, exam } = getExplainAndExamInText(message);
        state.isExplainLoading = false;
        state.isExplainError = Boolean(error) || !explain;
        if (state.isExplainError) return;
        state.explain = explain;
        state.exam = exam;
        if (!disableTrans || this.model.to) this.translate(explain, false);
      }),
      text,
    );
  });

  /** Asks only once for the simpler version. */
  readonly onMakeItSimple = action((): void => {
    const { aiExplainState: state, originText } = this.model;
    state.isMakeItSimple = true;
    if (state.makeItSimple) {
      this.translateShown();
      return;
    }
    if (state.isMakeItSimpleLoading) return;
    state.isMakeItSimpleLoading = true;
    state.isMakeItSimpleError = false;
    this.parts.chatAIDelegate.fetchTextAI(
      { promptName: "ai_explain_make_it_simple", input: { Text: originText }, stream: false },
      action(({ message, error, disableTrans }) => {
        state.isMakeItSimpleLoading = false;
        // The text itself is no answer, and must not be saved as its meaning.
        state.isMakeItSimpleError = Boolean(error) || toKey(message) === toKey(originText);
        if (state.isMakeItSimpleError) return;
        state.makeItSimple = message;
        if (!disableTrans || this.model.to) this.translate(message, true);
      }),
      originText,
    );
  });

  readonly onShowOrigin = action((): void => {
    this.model.aiExplainState.isMakeItSimple = false;
    this.translateShown();
  });

  readonly onTryAgain = (): void => {
    const { aiExplainState, originText, context } = this.model;
    if (aiExplainState.isMakeItSimple) this.onMakeItSimple();
    else this.getChatExplainAndExamApi(originText, context);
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

  readonly translate = (text: string, isSimple: boolean): void => {
    if (!text || !this.hasTranslation) return;
    if (this.model.aiTransState.tab === "AI") this.getChatApiTrans(text, isSimple);
    else this.onTranslate(text, isSimple);
  };

  readonly speakText = (part: string, text: string, isTranslation = false): void => {
    this.speaker.speakText(part, text, isTranslation ? this.getTo() : this.getFrom());
  };

  readonly checkAdded = (definition: string): boolean =>
    this.parts.saveWordDelegate.checkAdded(this.model.originText, definition);

  readonly selectCategory = (): void => this.parts.saveWordDelegate.activeBookDelegate.openSelectActiveBook();

  readonly addWord = (definition: string): Promise<boolean> => {
    const { originText: text, context, txtPhonetic: pronunciation, aiExplainState } = this.model;
    const word = { text, definition, example: aiExplainState.exam, context, pronunciation };
    return this.parts.saveWordDelegate.addWord(word, "ai_explain");
  };

  readonly goToListOnlineTranslate = (): void =>
    this.parts.navigatorDelegate.push(ScreenName.WEB_DICTIONARY_SCREEN, { text: this.model.originText });

  readonly goToWordHunt = (): void =>
    this.parts.navigatorDelegate.push(ScreenName.WORD_HUNT_SCREEN, { text: this.model.originText });

  /** The AI explains in English. */
  get hasTranslation(): boolean {
    return this.getTo() !== "en";
  }

  /** On until the learner turns it off: it is what they have come for. */
  get showEnglishMeaning(): boolean {
    return this.parts.stores.userStore.settings.showEnglishMeaning ?? true;
  }

  readonly changeShowEnglishMeaning = (): void => {
    const { eventBus, dialogDelegate } = this.parts;
    saveUserSettings(eventBus, { [UserExtraDataName.SHOW_ENGLISH_MEANING]: !this.showEnglishMeaning }).catch(
      (caught) => dialogDelegate.showSaveFailedDialog(toFailure(caught)),
    );
  };

  getFrom(): string {
    return getLookupLanguages(this.parts.stores, this.model.from)[0];
  }

  getTo(): string {
    const { stores } = this.parts;
    return this.model.to || stores.userStore.settings.nativeLanguage || getLookupLanguages(stores)[1];
  }

  readonly selectLang = (isSource = true): void => {
    const { navigatorDelegate, dialogDelegate } = this.parts;
    const current = isSource ? this.getFrom() : this.getTo();
    const choose = (code: string) => () => {
      dialogDelegate.dismiss();
      if (code !== current) this.setLanguage(isSource ? "from" : "to", code);
    };
    navigatorDelegate.showSelectionMenu({
      title: formatString(strings.Select_language, isSource ? aiStrings.source : aiStrings.target),
      selectedIds: [current],
      items: new Map(
        languageTable.map(({ code, globalName }) => [
          code,
          { testID: "langTestID", text: globalName, onPress: choose(code) },
        ]),
      ),
    });
  };

  private readonly setLanguage = action((side: "from" | "to", code: string): void => {
    this.choice++;
    this.model[side] = code;
    this.model.aiTransState.clear();
    this.speaker.stop();
    this.translateShown();
  });

  private loadPhoneticAction(text: string): void {
    // The table knows English words only.
    if (this.getFrom() !== "en") return;
    void getPhoneticSimpleAction(this.parts.eventBus, text).then((phonetic) =>
      runInAction(() => {
        this.model.txtPhonetic = phonetic;
      }),
    );
  }

  private readonly onTranslate = action((text: string, isSimple: boolean): void => {
    const { aiTransState: state } = this.model;
    if (state.isTransGGLoading) return;
    state.isTransGGLoading = true;
    state.isTransGGError = false;
    const { choice } = this;
    this.parts.translateFullDelegate.translate(text, this.getFrom(), this.getTo(), {
      onTranslateSucceeded: action(({ text: translated = "" }) => {
        if (choice !== this.choice) return;
        state.isTransGGLoading = false;
        state[isSimple ? "transMakeItSimpleGG" : "transGG"] = translated;
        this.translateOther(isSimple);
      }),
      onTranslateFailed: action(() => {
        if (choice !== this.choice) return;
        state.isTransGGLoading = false;
        state.isTransGGError = true;
      }),
    });
  });

  private readonly getChatApiTrans = action((text: string, isSimple: boolean): void => {
    const { aiTransState: state } = this.model;
    if (state.isTransAILoading) return;
    state.isTransAILoading = true;
    state.isTransAiError = false;
    const { choice } = this;
    const Language = getLanguageName(this.getTo());
    this.parts.chatAIDelegate.fetchTextAIMore(
      { promptName: "ai_explain_translate", input: { Text: text, Language }, stream: false },
      action(({ message, error }) => {
        if (choice !== this.choice) return;
        state.isTransAILoading = false;
        state.isTransAiError = Boolean(error);
        state[isSimple ? "transMakeItSimpleAI" : "transAI"] = message;
        if (!error) this.translateOther(isSimple);
      }),
      text,
    );
  });

  /** The learner may have turned to the other version while this one was being translated. */
  private translateOther(isSimple: boolean): void {
    if (this.model.aiExplainState.isMakeItSimple !== isSimple) this.translateShown();
  }
}
