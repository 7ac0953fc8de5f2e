/*
 * Shows how many hints are left on a button that asks for one. It keeps no count itself: a press
 * only calls `chooseHint`, and the number changes when the parent passes a new `hint`.
 */
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Sign } from "@/ui-framework/controls/Sign";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { stage } from "./stage";

interface Props {
  /** How many are left. */
  hint: number;
  disabled?: boolean;
  chooseHint(): void;
}

/** Gives a hint, for some of the points. */
export function HintPointsHeader({ hint, disabled = false, chooseHint }: Props) {
  // Without hints the button is off even if the parent does not disable it. The same flag blocks
  // the press and dims the button, so look and behaviour agree.
  const isOff = disabled || hint <= 0;
  return (
    <Touchable
      testID="HINT_BTN"
      shrinks
      disabled={isOff}
      style={[styles.button, isOff ? styles.off : undefined]}
      onPress={chooseHint}
    >
      <Sign name="bulb" size={20} color={stage.accent} />
      <DefaultText kind="label" style={styles.text}>
        {`${hint} ${hint > 1 ? strings.hint_plural : strings.hint_singular}`}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: stage.control,
  },
  off: { opacity: 0.4 },
  text: { color: stage.text },
});
