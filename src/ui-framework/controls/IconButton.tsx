import { StyleSheet } from "react-native";
import { TOUCH_TARGET } from "@/core/theme/measures";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { Icon, type IconName } from "./Icon";
import { Touchable } from "./Touchable";

interface Props {
  testID?: string;
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  /** With a ground, beside a button or floating. */
  kind?: "plain" | "tinted" | "stage";
  size?: number;
  disabled?: boolean;
  onPress?(): void;
}

/** A round button with an icon alone. */
export function IconButton({
  testID,
  icon,
  label,
  kind = "plain",
  size = TOUCH_TARGET,
  disabled,
  onPress,
}: Props) {
  const { secondaryText, tint, textOnTint } = usePalette();
  const looks = {
    plain: [undefined, secondaryText],
    tinted: [tint, textOnTint],
    stage: [paint.night, paint.marker],
  } as const;
  const [backgroundColor, color] = looks[kind];
  return (
    <Touchable
      testID={testID}
      aria-label={label}
      // A smaller one would shrink by less than a point, and lists have hundreds of them.
      shrinks={size > TOUCH_TARGET}
      disabled={disabled}
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size / 2, backgroundColor },
        disabled ? styles.disabled : undefined,
      ]}
      onPress={onPress}
    >
      <Icon name={icon} size={size > TOUCH_TARGET ? 24 : 20} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center" },
  disabled: { opacity: 0.4 },
});
