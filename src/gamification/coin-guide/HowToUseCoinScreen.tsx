/*
 * Explains what coins can be spent on, with a picture and a short text, and offers two ways on: to
 * the store, or to the page on earning coins.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";

/**
 * Defined without a model, a delegate or a fetch, as the page keeps no state of its own. Its texts
 * are fixed strings, and the buttons just push another screen.
 */
export const HowToUseCoinScreenContainer = defineScreen({
  name: ScreenName.HOW_TO_USE_COIN,
  view: (screen) => {
    // This is a hook, so it has to run on every render and before any return; a condition placed
    // above it would break the order of hooks.
    const { text, secondaryText } = usePalette();
    return (
      <CoinPage screen={screen} title={strings.howToUseCoin}>
        <Card style={styles.card}>
          <Picture source={Images.FREEZE} width={112} />
          <DefaultText kind="heading" style={[styles.text, { color: text }]}>
            {coinStrings.freeze}
          </DefaultText>
          <DefaultText style={[styles.text, { color: secondaryText }]}>{coinStrings.useText}</DefaultText>
          <Button
            testID="GO_STORE_BTN"
            size={ButtonSize.LARGE}
            text={coinStrings.shop}
            style={styles.button}
            onPress={() => screen.navigatorDelegate.push(ScreenName.KEST_STORE_SCREEN)}
          />
        </Card>
        <Button
          testID="GET_COIN_BTN"
          kind="text"
          size={ButtonSize.LARGE}
          text={strings.howToGetCoin}
          onPress={() => screen.navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN)}
        />
      </CoinPage>
    );
  },
});

/**
 * The texts stop at 400 wide, so on a broad screen their lines stay short in the middle of the
 * card. The button adds 8 to the card's gap of 12, which sets it 20 below the text.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 12, paddingVertical: 24 },
  text: { maxWidth: 400, textAlign: "center" },
  button: { marginTop: 8 },
});
