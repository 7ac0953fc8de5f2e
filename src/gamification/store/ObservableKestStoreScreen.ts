import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableKestStoreScreen extends ObservableScreen {
  @observable accessor numFreezeStreak: number;
  /** A purchase is under way. */
  @observable accessor loading = false;
  /** What a freeze costs; unknown until the coin service has told. */
  @observable accessor price: number | undefined;

  constructor(numFreezeStreak: number) {
    super();
    this.numFreezeStreak = numFreezeStreak;
  }
}
