/*
 * Draws a round-ended button with the current speed as its text, and toggles the speed control
 * when pressed. It keeps no state: the speed and whether the control is open are read from the
 * observable screen, so a change made in the control shows here too.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ReadAloudProps } from "../ReadAloudProps";
import { readerStrings } from "../readerStrings";
import { formatSpeed } from "./speedScale";

/** Shows the speed, and opens the screen's `SpeedLayer`. */
export const SpeedButton = observer(function SpeedButton(props: ReadAloudProps) {
  const { text } = usePalette();
  // Read during the render, so that the observer draws the button again when either changes.
  const { speedAudio, openChangeSpeedAudio } = props.observableScreen;
  // Serves both the visible text and the spoken label; a speed equal to MAX_SPEED_AUDIO gives
  // "1x".
  const pace = formatSpeed(speedAudio);
  return (
    <Touchable
      testID="SPEED_BTN"
      aria-label={formatString(readerStrings.speed, pace)}
      aria-expanded={openChangeSpeedAudio}
      style={styles.button}
      onPress={props.screenDelegate.parts.readAloudDelegate.togglePopupSpeedAudio}
    >
      <DefaultText kind="label" style={{ color: text }}>
        {pace}
      </DefaultText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { width: 56, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
