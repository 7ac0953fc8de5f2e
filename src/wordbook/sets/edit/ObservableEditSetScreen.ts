/*
 * Keeps an editable name and language code for the edit screen. Both are taken from the set once,
 * so later changes to either side don't reach the other.
 */
import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableEditSetScreen extends ObservableScreen {
  @observable accessor setName: string;
  @observable accessor learningLanguageCode: string;

  constructor(componentId: string, { setName, learningLanguageCode }: ObservableSet) {
    super(componentId, ScreenName.EDIT_SET_SCREEN);
    this.setName = setName;
    this.learningLanguageCode = learningLanguageCode;
  }
}
