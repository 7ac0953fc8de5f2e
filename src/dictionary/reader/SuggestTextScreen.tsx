/*
 * Draws the suggestions as touchable rows. It keeps no state of its own: the rows come from the
 * caller, and a press hands the row's text back through `onPress`.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { FlatList, Keyboard, StyleSheet } from "react-native";
import type { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  dataSuggest: readonly ObservableSuggestItem[];
  onPress(text: string): void;
}

/** What a search field offers while the learner types: completions, or what was searched before. */
export const SuggestTextScreen = observer(function SuggestTextScreen({ dataSuggest, onPress }: Props) {
  const { text: color, note, quiet } = usePalette();
  // The text is also the key of its row, so two items with the same text would clash. Persisting
  // taps lets the first touch reach a row while the keyboard is up, instead of only closing it.
  return (
    <FlatList
      testID="VIDEO_SUGGEST"
      data={dataSuggest}
      keyExtractor={({ text }) => text}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.content}
      renderItem={({ item: { text, type } }) => (
        <Touchable
          pressedColor={quiet}
          style={styles.row}
          onPress={() => {
            // A persisted tap leaves the keyboard open, so it is closed here by hand.
            Keyboard.dismiss();
            onPress(text);
          }}
        >
          <DefaultText kind="name" numberOfLines={1} style={[styles.text, { color }]}>
            {text}
          </DefaultText>
          <Feather name={type === "history" ? "clock" : "arrow-up-left"} size={20} color={note} />
        </Touchable>
      )}
    />
  );
});

/**
 * `text` takes the free width, which pushes the icon to the right edge and cuts long lines short.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 30 },
  row: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
