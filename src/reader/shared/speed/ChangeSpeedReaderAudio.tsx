/*
 * Draws a plus button, the speed as text, a minus button and a draggable scale, and hands chosen
 * speeds to the caller. The stored speed comes in as a prop; the state kept here is just the speed
 * under a finger during a drag. The buttons and the scale report through one function, which fits
 * a speed to the scale before it leaves.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { corners, elevation } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { readerStrings } from "../readerStrings";
import { ReaderSpeedSeekBar } from "./ReaderSpeedSeekBar";
import { formatSpeed, LOWEST_SPEED, SPEED_STEP, TOP_SPEED, toSpeed } from "./speedScale";

interface Props {
  value: number;
  /**
   * Gets a speed already rounded to a whole step and held between LOWEST_SPEED and TOP_SPEED.
   */
  changeReadSpeed(speed: number): void;
}

/** The speed of reading aloud: dragged on its scale, or changed in small steps. */
export function ChangeSpeedReaderAudio({ value, changeReadSpeed }: Props) {
  const { surface, outline, accentText } = usePalette();
  // Only the speed at which the finger leaves is stored.
  const [dragged, setDragged] = useState<number>();
  // During a drag the text and the scale follow the finger, while the buttons go on counting from
  // the stored value.
  const shown = dragged ?? value;
  // The scale runs from 10 to 100 steps: plus at 40 steps gives 41, and a request for 101 is
  // brought back to 100.
  const setSpeedValue = (speed: number) => changeReadSpeed(toSpeed(speed));
  return (
    <View testID="SPEED_POPUP" style={[styles.box, { backgroundColor: surface, borderColor: outline }]}>
      <View style={styles.steps}>
        <IconButton
          testID="FASTER_BTN"
          icon="plus"
          kind="tinted"
          label={readerStrings.faster}
          disabled={value >= TOP_SPEED}
          onPress={() => setSpeedValue(value + SPEED_STEP)}
        />
        <DefaultText testID="SPEED_VALUE" kind="label" aria-live="polite" style={{ color: accentText }}>
          {formatSpeed(shown)}
        </DefaultText>
        <IconButton
          testID="SLOWER_BTN"
          icon="minus"
          kind="tinted"
          label={readerStrings.slower}
          disabled={value <= LOWEST_SPEED}
          onPress={() => setSpeedValue(value - SPEED_STEP)}
        />
      </View>
      <ReaderSpeedSeekBar value={shown} onDrag={setDragged} onChange={setSpeedValue} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: 4,
    borderRadius: corners.card,
    borderWidth: StyleSheet.hairlineWidth,
    paddingVertical: 16,
    paddingLeft: 8,
    ...elevation.floating,
  },
  steps: { minWidth: 56, alignItems: "center", justifyContent: "space-between" },
});
