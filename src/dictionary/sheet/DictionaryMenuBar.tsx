/*
 * Draws the names of the given tabs in a strip that scrolls sideways and reports the touched one
 * by its alias. It keeps no state: the parent passes the current tab back in.
 */
import { ScrollView, StyleSheet } from "react-native";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { DictionaryMenu } from "./menus";

interface Props {
  items: readonly DictionaryMenu[];
  current: DictionaryMenu;
  onSelect(alias: DictionaryMenu["alias"]): void;
}

/** Leads from tab to tab. */
export function DictionaryMenuBar({ items, current, onSelect }: Props) {
  const { hairline } = usePalette();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.bar, { borderBottomColor: hairline }]}
      contentContainerStyle={styles.tabs}
    >
      <TextTabs
        tabs={items.map(({ alias, getName }) => ({
          key: alias,
          text: getName(),
          testID: `DICTIONARY_TAB_${alias}`,
        }))}
        selected={current.alias}
        onSelect={onSelect}
      />
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default, so flexGrow 0 keeps the bar as high as its tabs and leaves the
 * rest to the content.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: StyleSheet.hairlineWidth },
  tabs: { paddingHorizontal: 16 },
});
