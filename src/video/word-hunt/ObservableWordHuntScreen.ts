/*
 * Keeps what stands in the search field, beginning with the text handed in.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordHuntScreen extends ObservableScreen {
  @observable accessor text: string;

  constructor(text: string) {
    super();
    this.text = text;
  }
}
