/*
 * Draws one word of a family tree as a rounded button, with a branch sign before it and a check
 * mark after it where they apply. The looked-up word gets the tinted colours and cannot be
 * pressed.
 */
import Feather from "@expo/vector-icons/Feather";
import { type GestureResponderEvent, StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  text: string;
  /** It is the word that was looked up. */
  active: boolean;
  /**
   * Only decides whether the branch sign is drawn; the children themselves are drawn elsewhere.
   */
  hasChildren: boolean;
  /**
   * Gets the whole press event, so the caller can read where on the screen the press fell.
   */
  onPress(event: GestureResponderEvent): void;
}

export function ItemTree({ text, active, hasChildren, onPress }: Props) {
  // The palette's text colour is renamed because the word itself already goes by that name here.
  const { success, text: idle, note, quiet, tint, textOnTint } = usePalette();
  return (
    <Touchable
      disabled={active}
      style={[styles.word, { backgroundColor: active ? tint : quiet }]}
      onPress={onPress}
    >
      {hasChildren ? <Feather name="git-branch" size={14} color={active ? success : note} /> : null}
      <DefaultText kind="label" style={[styles.text, { color: active ? textOnTint : idle }]}>
        {text}
      </DefaultText>
      {active ? <Feather name="check" size={14} color={success} /> : null}
    </Touchable>
  );
}

/**
 * A radius of 16 is half the minimum height of 32, which makes the ends of a one-line word fully
 * round.
 */
const styles = StyleSheet.create({
  word: {
    // Its reach lies over the branches below.
    zIndex: 1,
    maxWidth: "100%",
    minHeight: 32,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 16,
    paddingHorizontal: 12,
  },
  text: { flexShrink: 1 },
});
