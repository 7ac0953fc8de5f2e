/*
 * Draws two switches side by side, for slow speech and for repeating a line, from plain values and
 * handlers. It holds no state and is no observer, so a press changes its look only when the parent
 * passes a new rate or loop flag.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  rate: number;
  isLoop: boolean;
  onSlow(): void;
  onLoop(): void;
}

/** Two ways to hear a line better. */
export function VideoFunctionButton({ rate, isLoop, onSlow, onLoop }: Props) {
  // A rate other than 1 counts as slow: 0.75 turns the switch on, and so would 1.25.
  return (
    <View style={styles.buttons}>
      <Toggle testID="SLOW_BTN" icon="wind" text={strings.slow} isOn={rate !== 1} onPress={onSlow} />
      <View style={styles.divider} />
      <Toggle testID="REPEAT_LINE_BTN" icon="repeat" text={strings.repeat} isOn={isLoop} onPress={onLoop} />
    </View>
  );
}

interface ToggleProps {
  testID: string;
  icon: IconPicture["icon"];
  text: string;
  isOn: boolean;
  onPress(): void;
}

function Toggle({ testID, icon, text, isOn, onPress }: ToggleProps) {
  // The state is told twice, by colour here and by aria-checked below; both come from isOn and
  // must stay in step.
  const color = isOn ? stage.accent : stage.secondaryText;
  return (
    <Touchable testID={testID} role="switch" aria-checked={isOn} style={styles.button} onPress={onPress}>
      <Feather name={icon} size={20} color={color} />
      <DefaultText kind="label" style={{ color }}>
        {text}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", alignItems: "center" },
  button: {
    flex: 1,
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: corners.full,
  },
  divider: { width: 1, height: 20, backgroundColor: stage.control },
});
