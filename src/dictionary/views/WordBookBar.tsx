/*
 * Draws a button with a bookmark and the word book's name, shown just as it is passed in. Whether
 * it can be pressed depends on the selection screen being available. Opening that screen is left
 * to the caller's `onPress`.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { isScreenAvailable } from "@/ui-framework/registration/isScreenAvailable";

interface Props {
  /** The word book that takes what the learner saves. */
  wbSelected: string;
  color: string;
  iconColor?: string;
  onPress(): void;
}

/** Says where saved words go, and lets the learner choose another word book. */
export function WordBookBar({ wbSelected, color, iconColor = color, onPress }: Props) {
  // Asked anew on each render. When false, the bar is disabled and the arrow is left out, so that
  // nothing hints at a choice. The name stays in view, or `strings.Create_Wordbook` where
  // `wbSelected` is empty.
  const canChoose = isScreenAvailable(ScreenName.WORD_BOOK_SELECT_CONTAINER);
  return (
    <Touchable
      testID="WORD_BOOK_BAR"
      aria-label={`${strings.AddTo} ${wbSelected}`}
      disabled={!canChoose}
      style={styles.bar}
      onPress={onPress}
    >
      <Feather name="bookmark" size={18} color={iconColor} />
      <DefaultText kind="label" numberOfLines={1} style={[styles.name, { color }]}>
        {wbSelected || strings.Create_Wordbook}
      </DefaultText>
      {canChoose ? <Feather name="chevron-down" size={18} color={iconColor} /> : null}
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
