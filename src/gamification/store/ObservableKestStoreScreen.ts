import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableKestStoreScreen extends ObservableScreen {
  @observable accessor numFreezeStreak: number;
  /** A purchase is under way. */
  @observable accessor loading = false;
  /** What a freeze costs; unknown until the coin service has told. */
  @observable accessor price: number | undefined;

  constructor(componentId: string, numFreezeStreak: number) {
    super(componentId, ScreenName.KEST_STORE_SCREEN);
    this.numFreezeStreak = numFreezeStreak;
  }
}
