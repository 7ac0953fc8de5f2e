/*
 * Runs the idiom screen: it asks the AI for the phrases and for each tab's text, translates a tab
 * on request, and speaks and saves what is shown. `init` starts the phrase list and the first tab
 * side by side, and each result is written into the model, which the views observe. Requests are
 * asynchronous, so each keeps hold of the answer object it started with and writes there, even if
 * the learner has changed tabs meanwhile.
 */
import { action, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import type { PartSpeaker } from "@/state/speech/PartSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { type AiTools, createAiTools } from "../shared/createAiTools";
import { EXPLANATION_LANGUAGE } from "../shared/explanationLanguage";
import type { IdiomTab, ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";

/** Reads the phrases that the AI lists, one a line, with or without marks before them and explanations after them. */
export function getTextIdiomsResponse(message: string): { idioms: string[] } {
  // The first pass cuts the explanation, the second the marks and quotes: `1. “give up”: to stop`
  // becomes `1. “give up”`, then `give up`. Trimming comes first, because a dash after a space
  // counts as the start of an explanation, and ` - in the nick of time` would lose everything.
  // `up-to-date` survives, as no space stands before its hyphens.
  const idioms = message
    .split("\n")
    .map((line) => line.trim().replace(/(?::|\s[-–—(=]).*$/, ""))
    .map((line) => line.replace(/^\s*(?:[-*•]|\d+[.)])?\s*["“'‘]?|["”'’]?[.,]?["”'’]?\s*$/g, ""))
    .filter(Boolean);
  // The Set drops exact repeats and keeps the order of first mention; phrases that differ in case
  // both stay.
  return { idioms: [...new Set(idioms)] };
}

/** Has the AI find the set phrases of a text, say it in other words and explain its grammar. */
export class AiIdiomScreenDelegate {
  readonly tools: AiTools;
  private readonly model: ObservableAiIdiomScreen;

  constructor(private readonly screen: OpenScreen<object, ObservableAiIdiomScreen>) {
    this.model = screen.observableScreen;
    this.tools = createAiTools(screen, this.model.activeBook);
  }

  get speaker(): PartSpeaker {
    return this.tools.speaker;
  }

  readonly init = (): void => {
    void this.fetchIdiomChatApi();
    this.fillTab();
    this.tools.saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly fetchIdiomChatApi = async (): Promise<void> => {
    const { aiIdiomState: state, originText } = this.model;
    runInAction(() => {
      state.isIdiomLoading = true;
      state.isIdiomError = false;
    });
    // On an error the phrases found earlier stay in place, since the list is replaced only by a
    // successful reply.
    const { message, error } = await this.tools.chatAIDelegate.fetchTextAI({
      promptName: "ai_detect_phrase",
      input: { Text: originText },
      stream: false,
    });
    // Code after an await is no longer inside the action that began it, so these changes need one
    // of their own. It also groups them, so that observers see the flags and the list change
    // together.
    runInAction(() => {
      state.isIdiomLoading = false;
      state.isIdiomError = Boolean(error);
      if (!error) state.idiom = getTextIdiomsResponse(message).idioms;
    });
  };

  /** Every tab starts with the AI's own text, which it asks for once. */
  readonly onChangeTab = action((tab: IdiomTab): void => {
    const { aiAiIdiomTransState: state } = this.model;
    state.tab = tab;
    state.isTrans = false;
    this.fillTab();
  });

  readonly fillTab = (): void => {
    const { tab } = this.model.aiAiIdiomTransState;
    void this.ask(tab, tab === "Meaning" ? "ai_paraphrase" : "ai_advanced_grammar");
  };

  private async ask(tab: IdiomTab, promptName: string): Promise<void> {
    const { aiAiIdiomTransState, originText } = this.model;
    // Taken before the await, so the reply lands under the tab that asked for it, whichever tab is
    // open by then.
    const answer = aiAiIdiomTransState.answers[tab];
    // A tab that has its text or is waiting for it is left alone, so going back and forth sends no
    // second request. A failed tab without text is asked for again.
    if (answer.text || answer.isLoading) return;
    runInAction(() => {
      answer.isLoading = true;
      answer.isError = false;
    });
    const { message, error } = await this.tools.chatAIDelegate.fetchTextAI({
      promptName,
      input: { Text: originText },
      stream: false,
    });
    // An empty reply counts as an error too, as the tab would have nothing to show.
    runInAction(() => {
      answer.isLoading = false;
      answer.isError = Boolean(error) || !message;
      answer.text = message;
    });
  }

  /** Turns the tab to its translation, and back. */
  readonly onTranslateCurTab = async (): Promise<void> => {
    const { aiAiIdiomTransState: state, to } = this.model;
    const { answer } = state;
    const wantsTranslation = !state.isTrans;
    // The tab turns before the request is made, so that the learner sees it loading.
    runInAction(() => {
      state.isTrans = wantsTranslation;
    });
    // A stored translation needs no new request, and one under way will fill the same answer.
    if (!wantsTranslation || answer.translation || answer.isTransLoading || !answer.text) return;
    runInAction(() => {
      answer.isTransLoading = true;
    });
    const { dialogDelegate, rootStore } = this.screen;
    const [source, target] = getLookupLanguages(rootStore, EXPLANATION_LANGUAGE, to);
    let translation = "";
    try {
      translation =
        (await this.tools.translateFullDelegate.translate(answer.text, source, target)).text ?? "";
    } catch (caught) {
      dialogDelegate.showFailedDialog(toFailure(caught));
    }
    // A failure leaves the translation empty, so the next press tries again. The tab turns back
    // only if this answer is still the current one; otherwise another tab's translation would be
    // switched off.
    runInAction(() => {
      answer.isTransLoading = false;
      answer.translation = translation;
      // Nothing to show: the AI's own text says more than an empty card.
      if (!translation && state.answer === answer) state.isTrans = false;
    });
  };

  /**
   * The source text is read in `from`, a tab in the language of explanations, or in the target
   * language while it shows its translation.
   */
  readonly speakText = (part: "source" | "tab", text: string): void => {
    const { from, to, aiAiIdiomTransState } = this.model;
    const [language, target] = getLookupLanguages(
      this.screen.rootStore,
      part === "tab" ? EXPLANATION_LANGUAGE : from,
      to,
    );
    this.speaker.speakText(part, text, part === "tab" && aiAiIdiomTransState.isTrans ? target : language);
  };

  readonly checkAdded = (definition: string): boolean =>
    this.tools.saveWordDelegate.checkAdded(this.model.originText, definition);

  /**
   * Saves under the whole source text, the same text that checkAdded looks for, so the two have to
   * change together.
   */
  readonly addWord = (definition: string): Promise<boolean> =>
    this.tools.saveWordDelegate.addWord({ text: this.model.originText, definition }, "ai_idiom");
}
