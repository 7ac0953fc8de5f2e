import { action } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import { removeRepetition } from "@/state/ai/removeRepetition";
import { findSpokenLanguage } from "@/state/speech/findSpokenLanguage";
import type { LineToSpeak } from "@/state/speech/PartSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { aiStrings } from "../aiStrings";
import type { AiTools } from "../shared/createAiTools";
import type { ChatMessage } from "./chatHistories";
import type { ChatWord, ObservableChatAIState, ObservableChatAIWordState } from "./ObservableChatAIState";

/** Among the parts that the speaker reads, beside the single messages. */
const WHOLE_CHAT = "chat";

/** What can be done with a message: hear, translate, edit and save it. */
export class AddOrEditMessageDelegate {
  private readonly model: ObservableChatAIState;

  constructor(
    private readonly screen: OpenScreen<object, ObservableChatAIState>,
    readonly tools: AiTools,
  ) {
    this.model = screen.observableScreen;
  }

  /** The id of the message that is heard. */
  get messId(): string {
    const { part, lineIndex } = this.tools.speaker;
    return this.isSpeakingAll ? (this.model.messages[lineIndex]?._id ?? "") : part;
  }

  get isSpeakingAll(): boolean {
    return this.tools.speaker.part === WHOLE_CHAT;
  }

  /** Of the conversation. */
  get languageCode(): string {
    return this.languages[0];
  }

  /** Plays what the learner has said, and reads anything else aloud. A second press stops it. */
  readonly onSpeakFromMessage = (message: Pick<ChatMessage, "_id" | "text" | "audioPath">): void => {
    if (message._id === this.messId) this.stopSpeak();
    else this.tools.speaker.speakLines(message._id, [message].map(this.toLine));
  };

  readonly replayAllAudio = (): void =>
    this.tools.speaker.speakLines(WHOLE_CHAT, this.model.messages.map(this.toLine));

  readonly stopReplayAllAudio = (): void => {
    if (this.isSpeakingAll) this.stopSpeak();
  };

  readonly stopSpeak = (): void => this.tools.speaker.stop();

  /** Shows the translation below the message, or hides it. */
  readonly translate = action((message: ChatMessage): void => {
    const { translated } = this.wordState;
    if (translated.delete(message._id)) return;
    translated.add(message._id);
    void this.fetchTranslation(message);
  });

  readonly fetchTranslation = async ({ text }: ChatMessage): Promise<void> => {
    if (this.wordState.transTextCache.has(text)) return;
    const [from, to] = this.languages;
    this.setTranslation(text, ActivityState.ACTIVE);
    const translation = await this.tools.translateFullDelegate.translate(text, from, to).then(
      (found) => removeRepetition(found.text ?? "", text),
      () => undefined,
    );
    // Without a connection nobody was asked who could know it.
    const hasFailed = translation === undefined || this.screen.rootStore.networkStore.isConnected === false;
    this.setTranslation(text, hasFailed ? ActivityState.ERROR : ActivityState.NOT_FOUND, translation);
  };

  readonly showEditSubFull = action((message: ChatMessage): void => {
    this.stopReplayAllAudio();
    this.wordState.openMessage = message;
    void this.fetchTranslation(message);
  });

  readonly hideEditSubFull = action((): void => {
    this.wordState.openMessage = undefined;
  });

  /** Changes what will be saved of the message. */
  readonly updateMessageChat = action((change: Partial<ChatWord>, { _id }: ChatMessage): void => {
    const { edits } = this.wordState;
    edits.set(_id, { ...edits.get(_id), ...change });
  });

  readonly checkAdded = (message: ChatMessage): boolean => {
    const { text, definition } = this.wordState.getWord(message);
    return definition !== "" && this.tools.saveWordDelegate.checkAdded(text, definition);
  };

  /** Saves the message with its translation. Where there is none, the learner can write a meaning. */
  readonly onClickAddWord = async (message: ChatMessage): Promise<boolean> => {
    if (!this.wordState.getWord(message).definition) await this.fetchTranslation(message);
    const { text, definition } = this.wordState.getWord(message);
    if (!text.trim() || !definition.trim()) {
      this.showEditSubFull(message);
      return false;
    }
    const added = formatString(aiStrings.addedTo, nameWordBook(this.model.activeBook.selectedCategory));
    if (!this.checkAdded(message)) return this.addWord(message, added);
    showSnackBar({ text: added });
    return true;
  };

  /** A piece of a message has the whole as its example. */
  readonly addWord = (message: ChatMessage, said?: string): Promise<boolean> => {
    const word = this.wordState.getWord(message);
    const example = word.text.trim() === message.text ? "" : message.text;
    return this.tools.saveWordDelegate.addWord({ ...word, example }, "ai_chat", said);
  };

  /** The assistant answers in the language of the question, which may be the learner's own. */
  private readonly toLine = ({ text, audioPath }: Pick<ChatMessage, "text" | "audioPath">): LineToSpeak => ({
    text,
    audioPath,
    languageCode: findSpokenLanguage(text, this.languages),
  });

  private readonly setTranslation = action((text: string, without: ActivityState, translation = ""): void => {
    const { transTextCache, transStates } = this.wordState;
    if (translation) transTextCache.set(text, translation);
    transStates.set(text, transTextCache.has(text) ? ActivityState.INACTIVE : without);
  });

  private get wordState(): ObservableChatAIWordState {
    return this.model.wordState;
  }

  private get languages(): readonly [string, string] {
    return getLookupLanguages(this.screen.rootStore);
  }
}

/** Of the views that draw one message. */
export interface MessageProps {
  message: ChatMessage;
  observableScreen: ObservableChatAIState;
  messageDelegate: AddOrEditMessageDelegate;
}
