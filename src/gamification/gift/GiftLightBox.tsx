/*
 * Shows the light box for earned coins, from asking for them to the button that takes them. The
 * model starts either ready or waiting; when it waits, the view asks the delegate for the coins on
 * mounting. What the delegate then writes into startAnimation, isAdding, hasFailed and coin
 * decides which texts, spinner and buttons stand. Both the button and the back press leave through
 * closePopup.
 */
import { useEffect } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
import { fade } from "@/core/theme/changeColor";
import { columnWidths } from "@/core/theme/measures";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LightBoxCard } from "@/ui-framework/dialogs/frame/LightBoxCard";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { paint } from "@/ui-framework/styles/paint";
import { coinStrings } from "../coins/coinStrings";
import { BadgePicture } from "../panels/BadgePicture";
import { describeLevel } from "../panels/describeLevel";
import { CoinGift } from "./CoinGift";
import { GiftLightBoxScreenDelegate, ObservableGiftLightBox } from "./GiftLightBoxScreenDelegate";

/** Only coins that have arrived are celebrated. */
function getTexts(
  { title, description, coin, startAnimation, hasFailed }: ObservableGiftLightBox,
  praise: string,
) {
  // Failure is tested first because it leaves startAnimation false: after the next check the
  // learner would see only the bare title and no reason.
  if (hasFailed) return { titles: [coinStrings.giftFailed], text: coinStrings.giftFailedText };
  // While the answer is pending the title stands alone, since the amount may still turn out to be
  // 0.
  if (!startAnimation) return { titles: [title], text: "" };
  if (coin <= 0) return { titles: [title], text: coinStrings.giftPaidBefore };
  // The first title also labels the card, and each title is the React key of its line, so praise
  // and title have to differ.
  return { titles: [praise, title], text: description };
}

/** Coins for something that the learner has done. */
export const GiftLightBoxContainer = defineLightBox({
  name: ScreenName.GIFT_LIGHT_BOX_SCREEN,
  model: ({ passedProps }) => new ObservableGiftLightBox(passedProps),
  delegate: (screen) => new GiftLightBoxScreenDelegate(screen),
  view: (screen) => {
    const { observableScreen, screenDelegate } = screen;
    const { coin, startAnimation, hasFailed, isAdding } = observableScreen;
    // Both parts are needed: an amount from the opener is in the model from the start, before it
    // is confirmed, and a confirmed amount can be 0.
    const hasCoins = startAnimation && coin > 0;
    const { totalPoint } = screen.rootStore.learningInfoStore.learningState;
    const isLevel = observableScreen.coinActivity === CoinActivity.LEVEL_UP;
    // A new level shows its badge in place of the large coin. For other activities this must be
    // undefined and not null, because only undefined lets CoinGift fall back to its default
    // picture.
    const badge = isLevel ? <BadgePicture badge={getBadgeByExp(totalPoint)} size={128} /> : undefined;
    const praise = isLevel ? describeLevel(totalPoint) : coinStrings.congratulations;
    const { titles, text } = getTexts(observableScreen, praise);
    // CoinGift is mounted only when there are coins to show, so its flight and its counting begin
    // at that moment and are not used up while waiting.
    const gift = hasCoins ? <CoinGift coin={coin} picture={badge} /> : null;
    // A gift opened with notCallApi has startAnimation set from the start and sends no request. As
    // long as model and delegate stay the same objects, a redraw after a failure does not ask
    // again; that is left to the button.
    useEffect(() => {
      if (!observableScreen.startAnimation) screenDelegate.addCoin();
    }, [observableScreen, screenDelegate]);
    const isLow = isLowScreen(observableScreen.screenLayout);
    // On a low screen the gift stands beside the texts, otherwise between them and the buttons.
    // During the first request there is no button at all. During a retry hasFailed is still true,
    // so the failure text and both buttons stay, with the spinner above them and the retry button
    // disabled.
    return (
      <LightBoxFrame {...screen} isTouchable={false} containerStyle={styles.veil} innerStyle={styles.inner}>
        <LightBoxCard
          testID="GIFT_DIALOG"
          label={titles[0]}
          style={[styles.card, isLow ? undefined : styles.narrow]}
        >
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={[styles.content, isLow ? styles.beside : undefined]}
          >
            {isLow ? gift : null}
            <View style={[styles.column, isLow ? undefined : styles.wide]}>
              <View style={styles.texts}>
                {titles.map((title) => (
                  <DefaultText key={title} style={[styles.title, styles.light]}>
                    {title}
                  </DefaultText>
                ))}
                <DefaultText style={[styles.text, styles.light]}>{text}</DefaultText>
              </View>
              {isLow ? null : gift}
              {isAdding ? (
                <ActivityIndicator aria-label={controlStrings.loading} size="large" color={dark.text} />
              ) : null}
              {hasFailed ? (
                <Button
                  testID="TRY_AGAIN_BTN"
                  size={ButtonSize.X_LARGE}
                  text={strings.tryAgain}
                  disabled={isAdding}
                  style={styles.button}
                  onPress={screenDelegate.addCoin}
                />
              ) : null}
              {startAnimation || hasFailed ? (
                <Button
                  testID={hasCoins ? "CLAIM_BTN" : "CLOSE_BTN"}
                  kind={hasFailed ? "text" : undefined}
                  size={ButtonSize.X_LARGE}
                  text={hasCoins ? coinStrings.claim : strings.Close}
                  style={styles.button}
                  onPress={screenDelegate.closePopup}
                />
              ) : null}
            </View>
          </ScrollView>
        </LightBoxCard>
      </LightBoxFrame>
    );
  },
  // Back works even while no button is shown, and takes the same way out as the close button.
  onBack: ({ screenDelegate }) => {
    screenDelegate.closePopup();
    return true;
  },
});

/**
 * The card is painted in the night colour whatever the theme, so its texts and spinner take their
 * colour from the dark palette.
 */
const dark = getPalette(Theme.DARK);

/**
 * In the style list wide comes after column, so its minWidth of 0 lifts the 272 that keeps the
 * texts from being squeezed beside the gift.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: fade(paint.black, 0.1), paddingVertical: 24, paddingHorizontal: 24 },
  inner: { flex: 1, alignItems: "center", justifyContent: "center" },
  // Nothing of the page below shines through the words.
  card: { width: "100%", backgroundColor: paint.night },
  scroll: { flexGrow: 0 },
  narrow: { maxWidth: columnWidths.form },
  content: { alignItems: "center", justifyContent: "center", padding: 24 },
  beside: { flexDirection: "row", gap: 48 },
  column: { flexShrink: 1, minWidth: 272, alignItems: "center", gap: 20 },
  wide: { minWidth: 0, alignSelf: "stretch" },
  texts: { maxWidth: columnWidths.form, gap: 12 },
  light: { color: dark.text, textAlign: "center" },
  title: { fontSize: 24, lineHeight: 32, fontWeight: "600" },
  text: { fontSize: 18, lineHeight: 24, fontWeight: "600" },
  button: { width: "80%", maxWidth: 239 },
});
