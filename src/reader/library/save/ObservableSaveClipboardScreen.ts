/*
 * Holds the name and picture of a saved text as observable values while they are edited, leaving
 * the record itself untouched.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SavedText } from "../SavedText";

export class ObservableSaveClipboardScreen extends ObservableScreen {
  @observable accessor title: string;
  @observable accessor image: string;

  constructor(
    readonly saved: SavedText,
  ) {
    super();
    this.title = saved.title ?? "";
    this.image = saved.image ?? "";
  }
}
