/*
 * Draws a round speaker button that keeps no state of its own. The parent says through `isActive`
 * whether the text is heard, and the button shows it in its ground, its icon and `aria-busy`.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";

interface Props {
  testID?: string;
  /**
   * While true, the icon is drawn in `paint.ink` and `color` is passed over; at rest `color`
   * counts, or else the palette's accent.
   */
  isActive: boolean;
  /** Of the icon at rest. */
  color?: string;
  /**
   * Changes the icon alone: the button stays 36 by 36.
   */
  size?: number;
  onPress?(): void;
}

/** The speaker beside a text. It is filled with colour while the text is heard. */
export function SoundIcon({ testID, isActive, color, size = 20, onPress }: Props) {
  const { accentText } = usePalette();
  return (
    <Touchable
      testID={testID}
      aria-label={dictionaryStrings.listen}
      aria-busy={isActive}
      shrinks
      style={[styles.button, isActive ? { backgroundColor: paint.marker } : undefined]}
      onPress={onPress}
    >
      <Feather name="volume-2" size={size} color={isActive ? paint.ink : (color ?? accentText)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, borderRadius: 18, alignItems: "center", justifyContent: "center" },
});
