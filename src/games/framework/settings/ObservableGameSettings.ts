import { observable } from "mobx";

/** The learner's settings for all games of all sets. */
export class ObservableGameSettings {
  /** One of the build configuration's `gameMode`; may be empty. */
  @observable accessor gameMode: string;
  @observable accessor playWithSpeak: boolean;
  /** Games are silent only when it is false. */
  @observable accessor soundEffects: boolean;

  constructor(gameMode: string, playWithSpeak: boolean, soundEffects: boolean) {
    this.gameMode = gameMode;
    this.playWithSpeak = playWithSpeak;
    this.soundEffects = soundEffects;
  }
}
