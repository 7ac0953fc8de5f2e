/*
 * Shows a light box with one of three messages about the learner's streak: it was lost, freezes
 * were used to keep it, or what a freeze is. `getNews` picks picture, title and text from the
 * passed props, and the view lays them out with two buttons, both of which close the box. The
 * second also hands on the callback that leads to the store.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { countText } from "@/core/strings/countText";
import { formatString } from "@/core/strings/formatString";
import { joinSentences } from "@/core/strings/joinSentences";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { coinStrings } from "../coins/coinStrings";

/**
 * `isLost` goes before `isIntro`, and with neither set the box tells of used freezes. The numbers
 * may be left out and then count as 0, so whoever reports used freezes should pass all three.
 */
interface FreezeProps {
  isLost?: boolean;
  isIntro?: boolean;
  numberUseFrozen?: number;
  numFrozen?: number;
  curStreak?: number;
  /** Opens the coin store. */
  changeScreen?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_FREEZE_STREAK]: FreezeProps;
  }
}

function getNews({ isLost, isIntro, numberUseFrozen = 0, numFrozen = 0, curStreak = 0 }: FreezeProps) {
  if (isLost)
    return { picture: Images.ZERO_STREAK, title: coinStrings.lostTitle, text: coinStrings.lostText };
  if (isIntro) {
    // Only the text depends on the freezes held; picture and title are the same for every
    // introduction.
    const text = numFrozen > 0 ? coinStrings.introText : coinStrings.introWithoutGift;
    return { picture: Images.FREEZE, title: coinStrings.introTitle, text };
  }
  // Reached when neither flag is set. With 2 freezes used, a streak of 5 and 1 freeze left, the
  // first line tells of the 2 used and the 5 days, and the second of the 1 left.
  const used = formatString(coinStrings.usedText, numberUseFrozen);
  const streak = countText(curStreak, coinStrings.streakDay, coinStrings.streakDays);
  const left = formatString(coinStrings.freezesLeft, numFrozen);
  return {
    picture: Images.FREEZE,
    title: coinStrings.usedTitle,
    text: `${joinSentences(used, streak)}\n${left}`,
  };
}

/** What became of the learner's streak since the last visit, or what a freeze is. */
export const FreezeStreakLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_FREEZE_STREAK,
  // `changeScreen` is passed to `dismissLightBox` and not called here, so the navigator decides
  // when it runs. It is optional, and without it the store button just closes the box.
  view: (screen) => {
    const palette = usePalette();
    const { passedProps, navigatorDelegate } = screen;
    const { picture, title, text } = getNews(passedProps);
    // Wrapped in a function so that nothing the button may pass to `onPress` reaches
    // `dismissLightBox`, whose argument is the callback that the store button gives.
    const close = () => navigatorDelegate.dismissLightBox();
    // The hook renders the box again when the window changes, so turning the phone switches
    // between picture above and picture beside the text.
    const isLow = isLowScreen(useWindowDimensions());
    return (
      <SheetFrame {...screen} testID="FREEZE_STREAK" label={title}>
        <View style={[styles.body, isLow ? styles.beside : undefined]}>
          <Picture source={picture} width={112} />
          <View style={[styles.column, isLow ? styles.rest : undefined]}>
            <DefaultText kind="title" style={[styles.text, { color: palette.text }]}>
              {title}
            </DefaultText>
            <DefaultText style={[styles.text, { color: palette.secondaryText }]}>{text}</DefaultText>
            <Button
              testID="OKAY_BTN"
              size={ButtonSize.LARGE}
              text={passedProps.isLost ? coinStrings.learnNow : strings.okGotIt}
              style={styles.button}
              onPress={close}
            />
            <Button
              testID="GO_STORE_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={coinStrings.toStore}
              onPress={() => navigatorDelegate.dismissLightBox(passedProps.changeScreen)}
            />
          </View>
        </View>
      </SheetFrame>
    );
  },
});

/**
 * `beside` and `rest` stand after `body` and `column` in the style arrays, so their values win:
 * `beside` takes back the padding of 8. `rest` gives the texts the width that the picture leaves,
 * so long lines wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  body: { alignItems: "center", gap: 12, paddingTop: 8 },
  beside: { flexDirection: "row", gap: 24, paddingTop: 0 },
  column: { alignSelf: "stretch", alignItems: "center", gap: 12 },
  rest: { flex: 1 },
  text: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
