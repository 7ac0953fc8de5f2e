import { action } from "mobx";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import type { AiPrompt } from "@/state/ai/AiPrompt";
import type { PartSpeaker } from "@/state/speech/PartSpeaker";
import type { AiParts } from "../shared/AiScreenFactory";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";
import type { IdiomTab } from "./ObservableAiIdiomTransState";

/** Reads the phrases that the AI lists, one a line, with or without marks before them and explanations after them. */
export function getTextIdiomsResponse(message: string): { idioms: string[] } {
  const idioms = message
    .split("\n")
    .map((line) => line.trim().replace(/(?::|\s[-–—(=]).*$/, ""))
    .map((line) => line.replace(/^\s*(?:[-*•]|\d+[.)])?\s*["“'‘]?|["”'’]?[.,]?["”'’]?\s*$/g, ""))
    .filter(Boolean);
  return { idioms: [...new Set(idioms)] };
}

/** Has the AI find the set phrases of a text, say it in other words and explain its grammar. */
export class AiIdiomScreenDelegate {
  constructor(
    private readonly model: ObservableAiIdiomScreen,
    private readonly parts: AiParts,
  ) {}

  get speaker(): PartSpeaker {
    return this.parts.speaker;
  }

  readonly init = (): void => {
    this.getIdiomChatApi();
    this.fillTab();
    this.parts.saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly getIdiomChatApi = action((): void => {
    const { aiIdiomState: state, originText } = this.model;
    state.isIdiomLoading = true;
    state.isIdiomError = false;
    this.parts.chatAIDelegate.fetchTextAI(
      { promptName: "ai_detect_phrase", input: { Text: originText }, stream: false },
      action(({ message, error }) => {
        state.isIdiomLoading = false;
        state.isIdiomError = Boolean(error);
        if (!error) state.idiom = getTextIdiomsResponse(message).idioms;
      }),
      originText,
    );
  });

  /** Every tab starts with the AI's own text, which it asks for once. */
  readonly onChangeTab = action((tab: IdiomTab): void => {
    const { aiAiIdiomTransState: state } = this.model;
    state.tab = tab;
    state.isTrans = false;
    this.fillTab();
  });

  readonly fillTab = (): void => {
    const { aiAiIdiomTransState, originText } = this.model;
    if (aiAiIdiomTransState.tab === "Meaning") this.fetchParaChatApi(originText);
    else this.fetchAdvGramChatApi(originText);
  };

  private fetchParaChatApi(text: string): void {
    this.ask("Meaning", { promptName: "ai_paraphrase", input: { Text: text }, stream: false });
  }

  private fetchAdvGramChatApi(text: string): void {
    this.ask("Adv_Grammar", { promptName: "ai_advanced_grammar", input: { Text: text }, stream: false });
  }

  private readonly ask = action((tab: IdiomTab, prompt: AiPrompt): void => {
    const { aiAiIdiomTransState, originText } = this.model;
    const answer = aiAiIdiomTransState.answers[tab];
    if (answer.text || answer.isLoading) return;
    answer.isLoading = true;
    answer.isError = false;
    this.parts.chatAIDelegate.fetchTextAI(
      prompt,
      action(({ message, error }) => {
        answer.isLoading = false;
        answer.isError = Boolean(error) || !message;
        answer.text = message;
      }),
      originText,
    );
  });

  /** Turns the tab to its translation, and back. */
  readonly onTranslateCurTab = action((): void => {
    const { aiAiIdiomTransState: state, from, to } = this.model;
    const { answer } = state;
    state.isTrans = !state.isTrans;
    if (!state.isTrans || answer.translation || answer.isTransLoading || !answer.text) return;
    answer.isTransLoading = true;
    const end = action((translation: string) => {
      answer.isTransLoading = false;
      answer.translation = translation;
      // Nothing to show: the AI's own text says more than an empty card.
      if (!translation && state.answer === answer) state.isTrans = false;
    });
    const [source, target] = getLookupLanguages(this.parts.stores, from, to);
    this.parts.translateFullDelegate.translate(answer.text, source, target, {
      onTranslateSucceeded: ({ text = "" }) => end(text),
      onTranslateFailed: (failure) => {
        end("");
        this.parts.dialogDelegate.showFailedDialog(failure);
      },
    });
  });

  readonly speakText = (part: string, text: string, isTranslation = false): void => {
    const [from, to] = getLookupLanguages(this.parts.stores, this.model.from, this.model.to);
    this.speaker.speakText(part, text, isTranslation ? to : from);
  };

  readonly checkAdded = (definition: string): boolean =>
    this.parts.saveWordDelegate.checkAdded(this.model.originText, definition);

  readonly selectCategory = (): void => this.parts.saveWordDelegate.activeBookDelegate.openSelectActiveBook();

  readonly addWord = (definition: string): Promise<boolean> =>
    this.parts.saveWordDelegate.addWord({ text: this.model.originText, definition }, "ai_idiom");
}
