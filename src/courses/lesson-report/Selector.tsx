/*
 * Draws one reason as a pressable row with a square box and its text. The row keeps no state: the
 * box follows isSelected, and a press only reports the id and that same value, so the tick changes
 * once the owner passes a new isSelected.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  id: number;
  text: string;
  isSelected: boolean;
  /** Gets what the row was before the press. */
  select(id: number, isSelected: boolean): void;
}

/** A reason to tick. */
export function Selector({ id, text, isSelected, select }: Props) {
  // The palette's text is renamed, as the prop text already holds the name.
  const { text: color, note, accentText } = usePalette();
  return (
    <Touchable
      testID={`REASON_${id}`}
      role="checkbox"
      aria-checked={isSelected}
      style={styles.row}
      onPress={() => select(id, isSelected)}
    >
      <Feather
        name={isSelected ? "check-square" : "square"}
        size={22}
        color={isSelected ? accentText : note}
      />
      <DefaultText style={[styles.text, { color }]}>{text}</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 8 },
  text: { flex: 1 },
});
