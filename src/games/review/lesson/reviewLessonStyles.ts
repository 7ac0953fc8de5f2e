import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { mergeDeep } from "@/platform/navigation";
import type { ScreenOptionSets } from "@/ui-framework/containers/defineScreen";

const { screen } = gameScreenStyles;
// A swipe that was meant for a card must not end the lesson.
const options = mergeDeep(screen.SCREEN_FULL_LIGHT_STYLES, { popGesture: false });

export const reviewLessonStyles: ScreenOptionSets = {
  ...screen,
  SCREEN_FULL_LIGHT_STYLES: options,
  SCREEN_FULL_DARK_STYLES: options,
};
