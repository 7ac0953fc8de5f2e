import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { stage } from "./stage";

interface Props {
  testID?: string;
  icon: IconPicture["icon"];
  /** What a screen reader says. */
  label: string;
  /** On a ground of its own, beside a card. */
  isRound?: boolean;
  isActive?: boolean;
  /** For what is seldom needed. */
  isQuiet?: boolean;
  disabled?: boolean;
  onPress?(): void;
}

/** A round button on the night of a game. */
export function StageButton(props: Props) {
  const { testID, icon, label, isRound = false, isActive, isQuiet, disabled, onPress } = props;
  const color = isActive ? stage.accent : isQuiet ? stage.secondaryText : stage.text;
  return (
    <Touchable
      testID={testID}
      aria-label={label}
      shrinks
      disabled={disabled}
      style={[
        styles.button,
        isRound ? styles.round : undefined,
        disabled && !isActive ? styles.disabled : undefined,
      ]}
      onPress={onPress}
    >
      <Feather name={icon} size={isRound ? 20 : 24} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  round: { backgroundColor: stage.control },
  disabled: { opacity: 0.4 },
});
