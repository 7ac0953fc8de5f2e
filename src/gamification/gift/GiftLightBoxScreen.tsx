/*
 * Draws a coin gift as a scrolling column: congratulations, the gift's own texts, the coins and
 * one claim button. If the model is not ready on mounting, the screen asks the delegate to add the
 * coins. The component is an observer, so it redraws when the delegate writes the outcome into the
 * model.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { fade } from "@/core/theme/changeColor";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { coinStrings } from "../coins/coinStrings";
import { CoinGift } from "./CoinGift";
import type { GiftLightBoxScreenDelegate } from "./GiftLightBoxScreenDelegate";
import type { GiftProps, ObservableGiftLightBox } from "./ObservableGiftLightBox";

type Props = OpenScreen<
  GiftProps,
  ScreenFactory<GiftProps>,
  ObservableGiftLightBox,
  GiftLightBoxScreenDelegate
>;

/** Coins for something that the learner has done. */
export const GiftLightBoxScreen = observer(function GiftLightBoxScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  // These are read while rendering so that MobX tracks them: a change of coin or startAnimation
  // redraws the box. The title and the description are fixed once the model is built.
  const { title, description, coin, startAnimation } = observableScreen;
  // The flag is read from the model inside the effect and is not a dependency, so its later change
  // to true does not run the effect again.
  useEffect(() => {
    if (!observableScreen.startAnimation) screenDelegate.addCoin();
  }, [observableScreen, screenDelegate]);
  // The texts stand from the start, but claiming has to wait for startAnimation. closePopup can be
  // handed over bare because it is an arrow property of the delegate and keeps its own this.
  return (
    <LightBoxFrame
      {...toLightBoxViewProps(props)}
      isTouchable={false}
      containerStyle={() => styles.veil}
      innerStyle={styles.inner}
    >
      {(theme) => (
        <ScrollView testID="GIFT_DIALOG" role="dialog" contentContainerStyle={styles.column}>
          <View style={styles.texts}>
            <DefaultText style={[styles.title, styles.light]}>{coinStrings.congratulations}</DefaultText>
            <DefaultText style={[styles.title, styles.light]}>{title}</DefaultText>
            <DefaultText style={[styles.text, styles.light]}>{description}</DefaultText>
          </View>
          <CoinGift coin={coin} isShown={startAnimation} />
          <Button
            testID="CLAIM_BTN"
            theme={theme}
            size={ButtonSize.X_LARGE}
            text={coinStrings.claim}
            disabled={!startAnimation}
            style={styles.button}
            onPress={screenDelegate.closePopup}
          />
        </ScrollView>
      )}
    </LightBoxFrame>
  );
});

/**
 * The column grows to the full height, so short content is centred while long content scrolls. The
 * light style takes the dark palette's text colour whatever theme the frame passes in.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: fade(config.styles.black, 0.1), paddingVertical: 48, paddingHorizontal: 24 },
  inner: { flex: 1 },
  column: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  texts: { maxWidth: 480, gap: 12 },
  light: { color: config.styles.dark.highEmphasis, textAlign: "center" },
  title: { fontSize: 24, lineHeight: 32, fontWeight: "600" },
  text: { fontSize: 18, lineHeight: 24, fontWeight: "600" },
  button: { width: "80%", maxWidth: 239 },
});
