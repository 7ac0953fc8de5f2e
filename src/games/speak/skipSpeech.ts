import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { isSpeechSkipped } from "@/exercises/speaking/skip/isSpeechSkipped";
import { popupConfirmSkipSpeak } from "@/exercises/speaking/skip/popupConfirmSkipSpeak";
import type { SkillGameTools } from "../framework/play/createSkillGameTools";

/**
 * For those who can't speak now. They are asked once: while their answer holds, lessons and the mix game leave speaking
 * out, and the next "Skip" goes on at once.
 */
export function skipSpeech(
  { dialogDelegate, eventBus, rootStore }: Pick<SkillGameTools, "dialogDelegate" | "eventBus" | "rootStore">,
  skip: () => void,
): void {
  if (isSpeechSkipped(rootStore.globalVarStore.dataStorage)) {
    skip();
    return;
  }
  popupConfirmSkipSpeak(dialogDelegate, () => {
    eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { skipSpeakTime: Date.now() }));
    skip();
  });
}
