import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { GameCommonSettingsDelegate } from "../settings/GameCommonSettingsDelegate";
import type { GameDetailSettingsDelegate } from "../settings/GameDetailSettingsDelegate";
import type { AdAfterLessonDelegate } from "../skills/AdAfterLessonDelegate";
import type { SkillCountsDelegate } from "../skills/SkillCountsDelegate";
import type { SkillSaveResultDelegate } from "../skills/SkillSaveResultDelegate";
import type { TimerDelegate } from "../skills/TimerDelegate";
import type { TermClipDelegate } from "../term-clips/TermClipDelegate";
import type { LearningTimerDelegate } from "../timer/LearningTimerDelegate";
import type { GameSpeaker } from "./GameSpeaker";
import type { SkillGameParams } from "./SkillGameParams";

/** The delegates and stores that the flow of a skill game works with. `SkillGameFactory` makes them. */
export interface SkillGameTools {
  eventBus: EventBus;
  observer: Observer;
  stores: Pick<RootStores, "globalVarStore" | "learningInfoStore" | "setStore">;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  requestDialogs: RequestDialogs;
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  timerDelegate: TimerDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  adAfterLessonDelegate: AdAfterLessonDelegate;
  speaker: GameSpeaker;
  gameCommonSettingsDelegate: Pick<GameCommonSettingsDelegate, "getCurrentSettings">;
  gameDetailSettingsDelegate: GameDetailSettingsDelegate;

  createSaveResultDelegate(skill: TypeSkillGame): SkillSaveResultDelegate;
  countsDelegate: SkillCountsDelegate;
  termClipDelegate: TermClipDelegate;
  onPlayOtherGame: SkillGameParams["onPlayOtherGame"];
  onPlayFinished: SkillGameParams["onPlayFinished"];
}
