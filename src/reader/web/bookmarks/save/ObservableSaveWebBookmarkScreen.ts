/*
 * Holds the name typed for a bookmark, observable so that the form can follow it.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSaveWebBookmarkScreen extends ObservableScreen {
  @observable accessor name: string;

  constructor(name: string) {
    super();
    this.name = name;
  }
}
