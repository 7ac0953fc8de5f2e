/*
 * Builds the helpers that a clip game's delegate and view share, for the end screen, the learning
 * timer, subtitles, look-up, grading and speech. Subtitles, look-up and popup work on the same
 * video model. Each call makes a new set.
 */
import { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { LineLookupDelegate } from "@/video/subtitles/LineLookupDelegate";
import { SubtitleDelegate } from "@/video/subtitles/SubtitleDelegate";
import { CongratScreenDelegate } from "../congrat/CongratScreenDelegate";
import type { ClipGameParams } from "./ClipGameParams";
import { ClipReviewDelegate } from "./ClipReviewDelegate";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

export type ClipGameTools = ReturnType<typeof createClipTools>;

/** What every game of a clip works with. */
export function createClipTools(screen: OpenScreen<ClipGameParams, ObservableClipGameScreen>) {
  const { observableScreen: model, passedProps, rootStore } = screen;
  const { observableVideoDetailScreen: video, observableCongratScreen, observableLearningTimer } = model;
  // The popup and the look-up need each other. The arrow function puts off reading lookupDelegate
  // until the popup is closed; passing lookupDelegate.close directly would throw here, as the
  // constant is not yet set.
  const popupDelegate = new PopupLookupDelegate(screen, video, {
    closePopup: () => lookupDelegate.close(),
    getSource: "video",
  });
  // The written type lets the closure above be typed without inferring this value, which is itself
  // built from popupDelegate.
  const lookupDelegate: LineLookupDelegate = new LineLookupDelegate(video, popupDelegate);
  return {
    congratDelegate: new CongratScreenDelegate(screen, observableCongratScreen, passedProps.startGame),
    learningTimerDelegate: createLearningTimer(screen, observableLearningTimer),
    subtitleDelegate: new SubtitleDelegate(screen, video, true),
    lookupDelegate,
    popupDelegate,
    reviewDelegate: new ClipReviewDelegate(screen),
    speaker: new GameSpeaker(new SpeakDelegate(rootStore), rootStore.setStore),
  };
}
