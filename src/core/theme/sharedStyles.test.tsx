/*
 * Checks through `appTheme` that icon styles are cached, that sizes follow the window and that
 * colour changes compute correctly.
 */
import { StyleSheet } from "react-native";
import { config } from "../config/config";
import { appTheme } from "./appTheme";

const { default: shared, colors, common, Screen } = appTheme;

it("gives one style object per icon size and colour", () => {
  // `toBe` compares identity: leaving out the defaults must lead to the same cache key as writing
  // them.
  expect(shared.icons.get()).toBe(shared.icons.get(15, config.styles.white));
  expect(shared.icons.get(20)).not.toBe(shared.icons.get());
});

it("sizes by name follow the window", () => {
  expect(common.font.res16).toBe(Screen.responsiveFontSize(16));
  expect(common.height.res6000).toBe(Screen.responsiveHeight(6000));
  expect(StyleSheet.flatten(shared.button.mode.pressedLight)).toMatchObject({ shadowOffset: { height: 8 } });
});

it("fades and darkens colours", () => {
  expect(colors.modify.fade("#FF8000", 0.5)).toBe("rgba(255, 128, 0, 0.5)");
  // Each channel keeps 0.6 of its value: 255 gives 153, and 128 gives 76.8, rounded to 77.
  expect(colors.modify.makeDarken("#FF8000", 0.4)).toBe("rgba(153, 77, 0, 1)");
});
