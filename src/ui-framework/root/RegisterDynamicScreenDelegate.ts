import type { ScreenName } from "@/core/enums/ScreenName";
import { checkToCancelWhenOpenAppDelay } from "./checkToCancelWhenOpenAppDelay";

/** Runs before a screen takes the place of all others. */
export class RegisterDynamicScreenDelegate {
  checkRegCom<Result>(_name: ScreenName, step: () => Result): Result {
    checkToCancelWhenOpenAppDelay();
    return step();
  }
}
