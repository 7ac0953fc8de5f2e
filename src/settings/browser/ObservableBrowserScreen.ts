import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableBrowserScreen extends ObservableScreen {
  @observable accessor state: "loading" | "shown" | "failed" = "loading";
  @observable accessor canGoBack = false;

  constructor(
    componentId: string,
    readonly link: string,
    readonly html: string,
  ) {
    super(componentId, ScreenName.BROWSER_SCREEN);
  }
}
