/*
 * Renders the coin store, where a learner buys a streak freeze. Coins, streak and freezes held
 * come from the root store, while the price and the running purchase come from the screen's model,
 * which the delegate changes. Mounting calls the delegate's `start` to load what is shown, and the
 * main button then either buys or explains why a freeze is of no use yet.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { countText } from "@/core/strings/countText";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";
import { KestStoreScreenDelegate, ObservableKestStoreScreen } from "./KestStoreScreenDelegate";

/** Where coins are spent. */
export const KestStoreContainer = defineScreen({
  name: ScreenName.KEST_STORE_SCREEN,
  model: () => new ObservableKestStoreScreen(),
  delegate: (screen) => new KestStoreScreenDelegate(screen),
  view: (screen) => {
    const { rootStore, observableScreen, screenDelegate, navigatorDelegate } = screen;
    // `loading` stands for a purchase alone. While the price is still being fetched the button
    // isn't disabled, and its text names no price.
    const { price, loading } = observableScreen;
    // Without a signed-in user the learner counts as having no coins.
    const coin = rootStore.userStore.currentUser?.coin ?? 0;
    const { curStreak, frozenGem } = rootStore.learningInfoStore.learningState;
    // Decides what the main button does. Without a streak it looks quiet and opens the
    // explanation, and missing coins don't disable it, as nothing would be paid. With a streak it
    // buys, and is disabled when coins are missing. A running purchase disables it in both cases.
    const hasStreak = curStreak > 0;
    const { text, secondaryText, success, note } = usePalette();
    const { freeze, freezeAbout, held, noneHeld, buyNow, buy, coinMissing, coinsMissing } = coinStrings;
    // At a price of 50, a learner with 30 coins lacks 20; with 80 coins the difference of -30 is
    // raised to 0. An unknown price counts as nothing missing, so it neither shows the note nor
    // blocks the button.
    const missing = price === undefined ? 0 : Math.max(price - coin, 0);
    return (
      <CoinPage screen={screen} title={coinStrings.storeTitle}>
        <Card style={styles.card}>
          <View style={styles.row}>
            <Picture source={Images.FREEZE} width={64} />
            <View style={styles.texts}>
              <DefaultText kind="listTitle" style={{ color: text }}>
                {freeze}
              </DefaultText>
              <DefaultText kind="translation" style={{ color: secondaryText }}>
                {freezeAbout}
              </DefaultText>
              <DefaultText
                testID="FREEZES_HELD"
                kind="label"
                style={{ color: frozenGem > 0 ? success : note }}
              >
                {frozenGem > 0 ? formatString(held, frozenGem) : noneHeld}
              </DefaultText>
            </View>
            <IconButton
              icon="help-circle"
              label={strings.learnMoreStreak}
              onPress={screenDelegate.clickHelpFreezeStreak}
            />
          </View>
          {missing > 0 ? (
            <DefaultText testID="COINS_MISSING" kind="note" style={[styles.missing, { color: note }]}>
              {countText(missing, coinMissing, coinsMissing)}
            </DefaultText>
          ) : null}
          <Button
            testID="BUY_FREEZE_BTN"
            kind={hasStreak ? "solid" : "quiet"}
            size={ButtonSize.LARGE}
            text={price ? formatString(buyNow, price) : buy}
            disabled={loading || (hasStreak && missing > 0)}
            onPress={hasStreak ? screenDelegate.buyFreezeStreak : screenDelegate.showPopup}
          />
        </Card>
        <Button
          testID="GET_COIN_BTN"
          kind="text"
          size={ButtonSize.LARGE}
          text={strings.howToGetCoin}
          onPress={() => navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN)}
        />
      </CoinPage>
    );
  },
  // `start` also subscribes to changes of the connection, so a price that couldn't be had offline
  // is asked for again later. It therefore belongs to mounting and not to rendering, where each
  // pass would add a subscription.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
});

/**
 * The negative margin of `missing` takes 8 from the card's gap of 16, so the note sits closer to
 * the button it explains.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 16 },
  texts: { flex: 1, gap: 4 },
  missing: { marginBottom: -8, textAlign: "center" },
});
