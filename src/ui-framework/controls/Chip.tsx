/*
 * Shows a choice as a rounded, pressable label whose colours and border follow `isSelected`. It
 * keeps no state: the parent passes the selection and changes it in answer to `onPress`, which
 * reaches the `Touchable` through `rest`, along with `testID` and `disabled`.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { Touchable } from "./Touchable";

interface Props {
  testID?: string;
  text: string;
  icon?: IconPicture["icon"];
  isSelected?: boolean;
  /** "checkbox" where several may be selected. */
  role?: "radio" | "checkbox";
  disabled?: boolean;
  onPress?(): void;
}

/** One of a few choices, side by side. */
export function Chip({ text, icon, isSelected = false, role = "radio", ...rest }: Props) {
  const { surface, outline, tint, textOnTint, secondaryText } = usePalette();
  const color = isSelected ? textOnTint : secondaryText;
  // Only an unselected chip fades when disabled, so a choice that can no longer be changed stays
  // readable.
  return (
    <Touchable
      {...rest}
      role={role}
      aria-checked={isSelected}
      shrinks
      style={[
        styles.chip,
        isSelected
          ? [styles.selected, { backgroundColor: tint, borderColor: paint.accent }]
          : { backgroundColor: surface, borderColor: outline },
        rest.disabled && !isSelected ? styles.disabled : undefined,
      ]}
    >
      {icon ? <Feather name={icon} size={16} color={color} /> : null}
      <DefaultText style={[styles.text, { color }]}>{text}</DefaultText>
    </Touchable>
  );
}

/**
 * Border and padding add up to the same in both states, 1 + 13 = 2 + 12 across and 1 + 6 = 2 + 5
 * down, so selecting a chip does not move its neighbours. Change them together.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: "100%",
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    borderWidth: 1,
    borderRadius: 18,
    paddingHorizontal: 13,
    paddingVertical: 6,
  },
  selected: { borderWidth: 2, paddingHorizontal: 12, paddingVertical: 5 },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: "600" },
  disabled: { opacity: 0.4 },
});
