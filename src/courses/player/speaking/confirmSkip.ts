import { popupConfirmSkipSpeak } from "@/exercises/speaking/skip/popupConfirmSkipSpeak";
import type { QuestionPlayer } from "../QuestionPlayer";

/** Asks before the spoken questions are left out, outside the time of a test. */
export function confirmSkip({ dialogDelegate, holdClock, setSkipSpeak }: QuestionPlayer): void {
  holdClock(true);
  popupConfirmSkipSpeak(dialogDelegate, setSkipSpeak, () => holdClock(false));
}
