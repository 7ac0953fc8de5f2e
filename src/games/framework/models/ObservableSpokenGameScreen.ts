import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableSkillGameScreen } from "@/exercises/play/ObservableSkillGameScreen";
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";

/** The screen of a skill game that reads terms aloud and shows videos in which they are spoken. */
export class ObservableSpokenGameScreen<
  GameState extends { remainingTime: number },
  GameStats extends object,
> extends ObservableSkillGameScreen<GameState, GameStats> {
  readonly wordHunts = new ObservableWordHuntState();
  /** ACTIVE while a term is spoken. */
  readonly speakState = observable.box(ActivityState.INACTIVE);
}
