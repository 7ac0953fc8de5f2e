/*
 * Describes the set of stores and delegates that a clip game works with, as `createTools` of
 * `ClipGameFactory` fills it. The imports are all types, so the module pulls in none of these
 * classes at run time.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { ObservableLearningInfoStore } from "@/state/learning-info/ObservableLearningInfoStore";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import type { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import type { LineLookupDelegate } from "@/video/subtitles/LineLookupDelegate";
import type { SubtitleDelegate } from "@/video/subtitles/SubtitleDelegate";
import type { CongratScreenDelegate } from "../congrat/CongratScreenDelegate";
import type { ClipReviewDelegate } from "./ClipReviewDelegate";

export interface ClipGameTools {
  eventBus: EventBus;
  observer: Observer;
  userStore: ObservableUserStore;
  setStore: ObservableSetStore;
  downloadStore: ObservableDownloadStore;
  learningInfoStore: ObservableLearningInfoStore;
  getLinkYt: GetLinkYt;
  /**
   * The same instance that `congratDelegate` leaves the screen with.
   */
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  congratDelegate: CongratScreenDelegate;
  progressDelegate: VideoGameProgressDelegate;
  /**
   * Tied to the learning timer of the screen model that the tools were made for.
   */
  learningTimerDelegate: LearningTimerDelegate;
  subtitleDelegate: SubtitleDelegate;
  /**
   * Built on `popupDelegate`, which closes through this one in turn. The two belong to one video
   * model and can't be exchanged singly.
   */
  lookupDelegate: LineLookupDelegate;
  popupDelegate: PopupLookupDelegate;
  reviewDelegate: ClipReviewDelegate;
  /**
   * Speaks through a player of its own, apart from the one that plays the clip.
   */
  speaker: GameSpeaker;
}
