import type { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";

/** Of screens that draw their own bar, as `CoinPage` does. */
export const createCoinScreenStyles = (name: ScreenName) =>
  createScreenStyles(SecondaryScreenStyle, name, { visible: false, testID: `${name}_TOP_BAR` });
