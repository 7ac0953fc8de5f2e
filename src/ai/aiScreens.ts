/*
 * Maps screen names to functions that import the screen's module when called, so no screen's code
 * is loaded by reading this table.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const aiScreens: ScreenContainerTable = {
  [ScreenName.CHAT_AI_SCREEN]: async () => (await import("./chat/ChatAIScreen")).ChatAIScreenContainer,
  [ScreenName.AI_EXPLAIN_SCREEN]: async () =>
    (await import("./explain/AiExplainScreen")).AiExplainScreenContainer,
  [ScreenName.AI_IDIOM_SCREEN]: async () => (await import("./idiom/AiIdiomScreen")).AiIdiomScreenContainer,
};
