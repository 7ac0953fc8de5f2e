import { ActionType } from "@/core/actions/ActionType";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/**
 * Completes what the learner types into a search box. Nothing when that fails, as it does for every letter but the
 * last: the next request cancels the one before it.
 */
export async function fetchSuggestions(
  { eventBus, rootStore }: Pick<ScreenTools, "eventBus" | "rootStore">,
  text: string,
): Promise<readonly string[] | undefined> {
  if (!text) return undefined;
  const hl = rootStore.setStore.currentSet?.learningLanguageCode;
  const answer = await eventBus
    .request(ActionType.API_YT__SUGGEST, { text, hl, gl: "en" })
    .catch(() => undefined);
  return answer?.data;
}
