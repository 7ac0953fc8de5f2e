import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";

export class ObservableAdScreen extends ObservableScreen {
  /** Nobody is held here for longer than an ad takes to come. */
  @observable accessor closable = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.AD_SCREEN, new ObservableTitleTopBar(""));
  }
}
