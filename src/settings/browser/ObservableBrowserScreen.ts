/*
 * Holds a browser screen's fixed link and HTML, with its observable loading state and history
 * flag.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableBrowserScreen extends ObservableScreen {
  @observable accessor state: "loading" | "shown" | "failed" = "loading";
  @observable accessor canGoBack = false;

  constructor(
    readonly link: string,
    readonly html: string,
  ) {
    super();
  }
}
