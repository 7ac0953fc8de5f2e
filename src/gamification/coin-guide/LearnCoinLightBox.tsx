/*
 * Shows a light box with the learner's balance, the coins just earned and two ways on: how to use
 * coins and how to get them. The opener passes the amount and a follow-up for each button. The
 * frame's close button and both text buttons go through one `close` helper, which asks the
 * navigator to dismiss the box and hands it the follow-up, if there is one. `EarnedCoins` draws
 * the reward and adapts to the height of the window.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { BoxTitle } from "@/ui-framework/dialogs/frame/LightBoxCard";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoinAmount } from "../coins/CoinAmount";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LEARN_COIN_SCREEN]: {
      /** The coins just earned. */
      point?: number;
      /**
       * Both follow-ups are optional: a button without one does just what the close button does.
       */
      learnMore?(): void;
      earnCoin?(): void;
    };
  }
}

/** Coins were earned: what are they for? Only its own controls close it. */
export const LearnCoinLightBoxContainer = defineLightBox({
  name: ScreenName.LEARN_COIN_SCREEN,
  view: (screen) => {
    const { text, secondaryText } = usePalette();
    const { passedProps, navigatorDelegate, rootStore } = screen;
    const { point, learnMore, earnCoin } = passedProps;
    // The follow-up is handed to the navigator with the dismissal instead of being called here, so
    // the navigator decides when it runs. The frame's `onClose` calls this through an arrow
    // function, so that an argument from the frame could not be taken for a follow-up.
    const close = (then?: () => void) => navigatorDelegate.dismissLightBox(then);
    return (
      <BoxFrame
        {...screen}
        testID="LEARN_COIN"
        label={strings.earnCoinTitle}
        isTouchable={false}
        closeID="CLOSE_BTN"
        onClose={() => close()}
      >
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <CoinAmount coin={rootStore.userStore.currentUser?.coin ?? 0} size={16} />
          <EarnedCoins point={point} color={text} />
          <BoxTitle>{strings.earnCoinTitle}</BoxTitle>
          <DefaultText style={[styles.text, { color: secondaryText }]}>{strings.earnCoinDesc}</DefaultText>
          <Button
            testID="LEARN_MORE_BTN"
            size={ButtonSize.LARGE}
            text={strings.howToUseCoin}
            style={styles.button}
            onPress={() => close(learnMore)}
          />
          <Button
            testID="GET_COIN_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.howToGetCoin}
            onPress={() => close(earnCoin)}
          />
        </ScrollView>
      </BoxFrame>
    );
  },
});

/** On a lying phone the amount stands beside the coin, so that both ways on stay in view. */
function EarnedCoins({ point, color }: { point?: number; color: string }) {
  // The hook renders this again when the window changes, so turning the phone switches the layout.
  // A missing or zero `point` leaves the coin alone, without a "+ 0".
  const isLow = isLowScreen(useWindowDimensions());
  return (
    <View style={[styles.earned, isLow && styles.beside]}>
      <Picture source={Images.COIN} width={isLow ? 48 : 95} />
      {point ? <DefaultText kind="display" style={{ color }}>{`+ ${point}`}</DefaultText> : null}
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view from stretching beyond its content. `beside` comes after
 * `earned` in the style array, so it changes the direction alone and keeps the centring and the
 * gap of 8.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { alignItems: "center", gap: 8, padding: 24 },
  earned: { alignItems: "center", gap: 8 },
  beside: { flexDirection: "row" },
  text: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
