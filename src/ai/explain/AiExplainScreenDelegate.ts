import { action, runInAction } from "mobx";
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import { getPhonetic } from "@/dictionary/phonetics/getPhonetic";
import type { AiParts } from "../shared/AiScreenFactory";
import type { PartSpeaker } from "../shared/PartSpeaker";
import { getExplainAndExamInText } from "./getExplainAndExamInText";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

/** Has the AI explain a text as it was meant where the learner met it. */
export class AiExplainScreenDelegate {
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
    this.getPhoneticAction(originText);
    this.parts.saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly getChatExplainAndExamApi = action((text: string, context: string): void => {
    const { aiExplainState: state } = this.model;
    state.isExplainLoading = true;
    state.isExplainError = false;
    const input = { Word: text, Context: context || text };
    this.parts.chatAIDelegate.getTextAI(
      { promptName: "ai_explain_short_term", input, stream: false },
      action(({ message, error, disableTrans }) => {
        const { explain, exam } = getExplainAndExamInText(message);
        state.isExplainLoading = false;
        state.isExplainError = Boolean(error) || !explain;
        if (state.isExplainError) return;
        state.explain = explain;
        state.exam = exam;
        if (!disableTrans) this.translate(explain, false);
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
    this.parts.chatAIDelegate.getTextAI(
      { promptName: "ai_explain_make_it_simple", input: { Text: originText }, stream: false },
      action(({ message, error, disableTrans }) => {
        state.isMakeItSimpleLoading = false;
        state.isMakeItSimpleError = Boolean(error);
        if (error) return;
        state.makeItSimple = message;
        if (!disableTrans) this.translate(message, true);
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
    if (!translation && this.hasTranslation)
      this.translate(aiExplainState.text, aiExplainState.isMakeItSimple);
  };

  readonly translate = (text: string, isSimple: boolean): void => {
    if (!text) return;
    if (this.model.aiTransState.tab === "AI") this.getChatApiTrans(text, isSimple);
    else this.onTranslate(text, isSimple);
  };

  readonly speakText = (part: string, text: string, isTranslation = false): void => {
    this.speaker.speakText(part, text, isTranslation ? this.languages[1] : this.languages[0]);
  };

  readonly checkAdded = (definition: string): boolean =>
    this.parts.saveWordDelegate.checkAdded(this.model.originText, definition);

  readonly selectWb = (): void => this.parts.saveWordDelegate.activeBookDelegate.openSelectActiveBook();

  readonly addWord = (definition: string): Promise<boolean> => {
    const { originText: text, context, txtPhonetic: pronunciation, aiExplainState } = this.model;
    const word = { text, definition, example: aiExplainState.exam, context, pronunciation };
    return this.parts.saveWordDelegate.addWord(word, "ai_explain");
  };

  readonly goToListOnlineTranslate = (): void =>
    this.parts.navigatorDelegate.push(ScreenName.WEB_DICTIONARY_SCREEN, { text: this.model.originText });

  readonly gotoWordhunt = (): void =>
    this.parts.navigatorDelegate.push(ScreenName.WORD_HUNT_SCREEN, { text: this.model.originText });

  /** The AI explains in English. */
  get hasTranslation(): boolean {
    return this.parts.stores.userStore.currentUser?.nativeLanguage !== "en";
  }

  private get languages(): readonly [string, string] {
    return getLookupLanguages(this.parts.stores);
  }

  private getPhoneticAction(text: string): void {
    void getPhonetic(this.parts.eventBus, text).then((phonetic) =>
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
    const [from, to] = this.languages;
    this.parts.translateFullDelegate.translate(text, from, to, {
      onTranslateSucceeded: action(({ text: translated = "" }) => {
        state.isTransGGLoading = false;
        state[isSimple ? "transMakeItSimpleGG" : "transGG"] = translated;
        this.translateOther(isSimple);
      }),
      onTranslateFailed: action(() => {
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
    const native = this.parts.stores.userStore.currentUser?.nativeLanguage;
    const Language = languageTable.find(({ code }) => code === native)?.name ?? "English";
    this.parts.chatAIDelegate.getTextAIMore(
      { promptName: "ai_explain_translate", input: { Text: text, Language }, stream: false },
      action(({ message, error }) => {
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
