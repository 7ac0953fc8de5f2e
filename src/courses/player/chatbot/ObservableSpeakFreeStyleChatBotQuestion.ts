/** One exchange of a conversation: the bot says something, and the learner answers. */
export interface ObservableSpeakFreeStyleChatBotQuestion {
  textBot: string;
  /** The recording of what the bot says; empty when it has none. */
  audioBot: string;
  imageBot: string;
  /** The expected answer, or a sample of one. */
  text: string;
  audioAnswer: string;
  instruction: string;
  /** The instruction in the learner's language; empty when the content lacks it. */
  instructionLang: string;
  hint: string;
}
