import Feather from "@expo/vector-icons/Feather";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "../controls/DefaultText";
import { Touchable } from "../controls/Touchable";
import { usePalette } from "../styles/ThemeContext";

export interface BarButtonProps {
  testID?: string;
  icon?: IconPicture["icon"];
  text?: string;
  /** What a screen reader says for an icon. */
  label?: string;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A button in the bar at the top of a screen: an icon, or a plain word such as "Save". */
export function BarButton(props: BarButtonProps) {
  const { testID, icon, text, label, disabled, style, onPress } = props;
  const { secondaryText } = usePalette();
  const color = props.color ?? secondaryText;
  return (
    <Touchable
      testID={testID}
      aria-label={label ?? text}
      aria-disabled={disabled}
      disabled={disabled}
      style={[styles.button, text ? styles.worded : undefined, disabled ? styles.disabled : undefined, style]}
      onPress={() => onPress()}
    >
      {icon ? <Feather name={icon} size={24} color={color} /> : null}
      {text ? (
        <DefaultText kind="label" style={[styles.text, { color }]}>
          {text}
        </DefaultText>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  worded: { paddingHorizontal: 10 },
  disabled: { opacity: 0.4 },
  text: { fontWeight: "700" },
});
