import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordHuntScreen extends ObservableScreen {
  @observable accessor text: string;

  constructor(text: string, componentId: string) {
    super(componentId, ScreenName.WORD_HUNT_SCREEN);
    this.text = text;
  }
}
