import type { ObservableSpeakFreeStyleChatBotQuestion } from "./ObservableSpeakFreeStyleChatBotQuestion";

/** What a conversation has no translation of. */
export const getChatTexts = (turns: readonly ObservableSpeakFreeStyleChatBotQuestion[]): string[] =>
  turns.flatMap(({ textBot, instruction, instructionLang }) => [
    textBot,
    ...(instructionLang ? [] : [instruction]),
  ]);
