/*
 * Draws a button with a bookmark, the name of the selected word book and an arrow. It keeps no
 * state: the parent passes the selection and decides in `onPress` what a touch does. The category
 * isn't shown as it comes but goes through `nameWordBook` first, and where that gives an empty
 * name, `strings.Create_Wordbook` stands in the bar instead.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  /** The word book that takes what the learner saves. */
  selectedCategory: string;
  color: string;
  /**
   * Falls back to `color`, so that the bookmark and the arrow match the name.
   */
  iconColor?: string;
  onPress(): void;
}

/** Says where saved words go, and lets the learner choose another word book. */
export function TranslateWordbookBar({ selectedCategory, color, iconColor = color, onPress }: Props) {
  return (
    <Touchable
      testID="WORD_BOOK_BAR"
      aria-label={`${strings.AddTo} ${nameWordBook(selectedCategory)}`}
      style={styles.bar}
      onPress={onPress}
    >
      <Feather name="bookmark" size={18} color={iconColor} />
      <DefaultText kind="label" numberOfLines={1} style={[styles.name, { color }]}>
        {nameWordBook(selectedCategory) || strings.Create_Wordbook}
      </DefaultText>
      <Feather name="chevron-down" size={18} color={iconColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexShrink: 1,
    maxWidth: "100%",
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: 8,
  },
  name: { flexShrink: 1 },
});
