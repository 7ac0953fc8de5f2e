import type { PromptChat } from "../service/promptResolvers";

/** The first ones that suit the learner's level, or everybody. */
export const getPromptsByLevel = (
  prompts: readonly PromptChat[],
  level: string,
  count: number,
): PromptChat[] => prompts.filter((prompt) => !prompt.level || prompt.level === level).slice(0, count);
