/*
 * Draws a row of tabs and holds no state: the parent passes in the selected key, gets the pressed
 * one through `onSelect`, and the mark moves only when it passes a new key back.
 */
import { StyleSheet, View } from "react-native";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { Touchable } from "./Touchable";

interface Props<Key extends string> {
  tabs: readonly { key: Key; text: string; testID?: string }[];
  /**
   * `NoInfer` leaves `tabs` alone to fix `Key`, so a key that no tab has doesn't compile.
   */
  selected: NoInfer<Key>;
  onSelect(key: NoInfer<Key>): void;
}

/** The pages of one screen, by name. */
export function TextTabs<Key extends string>({ tabs, selected, onSelect }: Props<Key>) {
  const { accentText, note } = usePalette();
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ key, text, testID }) => {
        const isSelected = key === selected;
        return (
          <Touchable
            key={key}
            testID={testID}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, { borderBottomColor: isSelected ? accentText : "transparent" }]}
            onPress={() => onSelect(key)}
          >
            <DefaultText kind="heading" style={[styles.text, { color: isSelected ? accentText : note }]}>
              {text}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Each tab keeps its 3 point border, transparent when not selected, and `paddingTop` matches it,
 * so the text stays centred.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: "row", gap: 24 },
  tab: { minHeight: 48, justifyContent: "center", borderBottomWidth: 3, paddingTop: 3 },
  text: { fontSize: 20, lineHeight: 26 },
});
