import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { DefaultText } from "../controls/DefaultText";
import { Icon, type IconName } from "../controls/Icon";
import { Touchable } from "../controls/Touchable";
import { usePalette } from "../styles/ThemeContext";

export interface BarButtonProps {
  testID?: string;
  icon?: IconName;
  text?: string;
  /** What a screen reader says for an icon. */
  label?: string;
  color?: string;
  /** Nothing waits for it yet. It still says so when it is pressed. */
  isQuiet?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A button in the bar at the top of a screen: an icon, or a plain word such as "Save". */
export function BarButton(props: BarButtonProps) {
  const { testID, icon, text, label, isQuiet, disabled, style, onPress } = props;
  const { secondaryText, accentText } = usePalette();
  const isResting = isQuiet || disabled;
  const color = props.color ?? (text && !isResting ? accentText : secondaryText);
  return (
    <Touchable
      testID={testID}
      aria-label={label ?? text}
      aria-disabled={disabled}
      disabled={disabled}
      style={[
        styles.button,
        text ? styles.worded : undefined,
        disabled && !text ? styles.disabled : undefined,
        style,
      ]}
      onPress={() => onPress()}
    >
      {icon ? <Icon name={icon} size={24} color={color} /> : null}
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
