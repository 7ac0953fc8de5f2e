import { action, type ObservableMap, observable, observableRef } from "mobx";
import type { WordHuntHit } from "./WordHuntHit";

/** The places in videos where texts are spoken, as one screen found them. */
export class ObservableWordHuntState {
  /** By the searched text; a text without hits is not listed. */
  @observableRef accessor wordHunts: ObservableMap<string, readonly WordHuntHit[]> | null;
  /** Asks the player to stop. */
  @observable accessor stopVideo: boolean | undefined;

  constructor(wordHunts: ObservableMap<string, readonly WordHuntHit[]> | null = null) {
    this.wordHunts = wordHunts;
  }

  getWordHuntById(text: string): WordHuntHit[] {
    return [...(this.wordHunts?.get(text) ?? [])];
  }

  @action reset(): void {
    this.wordHunts = null;
  }
}
