/*
 * Draws one found word book as a pressable row: a round cover, then the name above the number of
 * its words. The row keeps no state of its own. It takes its colours from the palette and hands
 * the whole set back through `showSetDetailModal` when it is pressed.
 */
import { StyleSheet, View } from "react-native";
import { countText } from "@/core/strings/countText";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";
import { publicStrings } from "../publicStrings";
import type { PublicSet } from "../sagas/libraryAnswers";

interface Props {
  testID: string;
  /**
   * `phraseCount` may be missing from the set; the row then shows a count of 0 instead of leaving
   * the note out.
   */
  set: PublicSet;
  showSetDetailModal(set: PublicSet): void;
}

/**
 * Both sides of the cover. The style halves it to a radius of 26, which turns the 52 by 52 square
 * into a circle.
 */
const COVER = 52;

/** A word book that a search has found, with the number of its words. */
export function PublicSearchSetItem({ testID, set, showSetDetailModal }: Props) {
  const { surface, quiet, text, note } = usePalette();
  return (
    <Touchable
      testID={testID}
      pressedColor={quiet}
      style={[styles.row, { backgroundColor: surface }]}
      onPress={() => showSetDetailModal(set)}
    >
      <BookCover image={set.image} name={set.name} width={COVER} height={COVER} style={styles.cover} />
      <View style={styles.texts}>
        <DefaultText kind="name" style={{ color: text }}>
          {set.name}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {countText(set.phraseCount ?? 0, publicStrings.oneWord, publicStrings.wordCount)}
        </DefaultText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, borderRadius: corners.card, padding: 12 },
  cover: { borderRadius: COVER / 2 },
  texts: { flex: 1 },
});
