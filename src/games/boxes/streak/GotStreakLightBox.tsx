/*
 * Congratulates the learner on a streak, with wording that depends on its number of days. Closing
 * the box and pressing the button do the same thing: both run the caller's callback and then
 * dismiss the box, so it cannot be closed from this view without taking the streak.
 */
import { View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { countText } from "@/core/strings/countText";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

interface GotStreakParams {
  /** How many days the streak has. */
  idStreak: number | string;
  /**
   * Called on closing as well as on the button, before the box is dismissed.
   */
  cb(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GOT_STREAK_LIGHT_BOX_SCREEN]: GotStreakParams;
  }
}

/** A streak that the learner has just won. */
export const GotStreakLightBoxContainer = defineLightBox({
  name: ScreenName.GOT_STREAK_LIGHT_BOX_SCREEN,
  view: (screen) => {
    const { secondaryText } = usePalette();
    const { navigatorDelegate, passedProps } = screen;
    const take = () => {
      // The callback runs while the box is still open. If it throws, the dismissal below is not
      // reached.
      passedProps.cb();
      navigatorDelegate.dismissLightBox();
    };
    // The count may arrive as text, so "7" becomes 7 for the wording and the comparison below. A
    // count of 1 gets the text for today and 2 or more the longer description. Text that is no
    // number becomes NaN, which is not above 1 and so also gets the text for today.
    const days = Number(passedProps.idStreak);
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="GOT_STREAK_LIGHT_BOX"
        title={countText(days, boxStrings.gotFirstStreak, boxStrings.gotStreak)}
        onClose={take}
      >
        <View style={{ alignItems: "center" }}>
          <Picture source={Images.STREAK} width={96} />
        </View>
        <DefaultText style={{ color: secondaryText, textAlign: "center" }}>
          {days > 1 ? boxStrings.gotStreakDesc : boxStrings.gotStreakToday}
        </DefaultText>
        <Button testID="OKAY_BTN" size={ButtonSize.LARGE} text={boxStrings.getStreak} onPress={take} />
      </LightBoxContainerWithTitle>
    );
  },
});
