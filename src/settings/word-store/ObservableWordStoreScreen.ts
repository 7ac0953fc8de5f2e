/*
 * Holds the word card settings while the learner changes them. Only replacing the whole object is
 * observed, so a changed field needs a new object.
 */
import { observableRef } from "mobx";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordStoreScreen extends ObservableScreen {
  /** Stored when the screen is left. */
  @observableRef accessor settings: LearnerSettings["wordStoreSettings"];

  constructor(settings: LearnerSettings["wordStoreSettings"]) {
    super();
    this.settings = settings;
  }
}
