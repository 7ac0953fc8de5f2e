/*
 * Draws a round toggle that shows the configured slow pace and passes presses to `onPress`. It
 * holds no state: the `isSlow` that its owner passes in decides the fill, the text colour and
 * `aria-pressed`.
 */
import { StyleSheet } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  isSlow: boolean;
  onPress(): void;
}

/** Switches slow speech on and off. */
export function SlowButton({ isSlow, onPress }: Props) {
  const { tint, textOnTint, secondaryText } = usePalette();
  // The setting is read at each render, so 0.5 gives 0.5× in the text and in the spoken label
  // alike.
  const pace = `${get("slowSpeedConfig")}×`;
  return (
    <Touchable
      testID="SLOW_SPEECH_BTN"
      aria-label={`${gameViewStrings.playSlowly}: ${pace}`}
      aria-pressed={isSlow}
      style={[styles.button, isSlow ? { backgroundColor: tint } : undefined]}
      onPress={onPress}
    >
      <DefaultText kind="label" style={{ color: isSlow ? textOnTint : secondaryText }}>
        {pace}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
