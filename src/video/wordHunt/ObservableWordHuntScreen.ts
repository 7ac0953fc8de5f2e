/*
 * Holds the typed text and the progress of the search for one opened screen, which is known to the
 * base class by its component id and screen name.
 */
import { observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableWordHuntFullState } from "./ObservableWordHuntFullState";

export class ObservableWordHuntScreen extends ObservableScreen {
  @observable accessor text: string;
  @observableRef accessor wordHuntFullState = new ObservableWordHuntFullState();

  constructor(text: string, componentId: string) {
    super(componentId, ScreenName.WORD_HUNT_SCREEN);
    this.text = text;
  }
}
