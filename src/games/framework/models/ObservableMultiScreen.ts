import type { ObservableGameResult } from "./ObservableGameResult";
import type { ObservableMultiGameStats } from "./ObservableMultiGameStats";
import { ObservableSpokenGameScreen } from "./ObservableSpokenGameScreen";

export class ObservableMultiScreen<GameState extends object> extends ObservableSpokenGameScreen<
  GameState,
  ObservableMultiGameStats
> {
  get multiResult(): ObservableGameResult {
    return this.result;
  }
}
