import type { ChatTurn } from "./ChatTurn";

/** What a conversation has no translation of. */
export const getChatTexts = (turns: readonly ChatTurn[]): string[] =>
  turns.flatMap(({ textBot, instruction, instructionLang }) => [
    textBot,
    ...(instructionLang ? [] : [instruction]),
  ]);
