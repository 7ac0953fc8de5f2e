/*
 * Draws a row of tabs from a fixed list and marks the one whose name the given MobX box holds. The
 * box is the only state: a press writes it, and the observer wrapper redraws the bar, as it does
 * when other code sets it.
 */
import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { Keyboard, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

export type FormTab = "Editor" | "Preview";

interface Props {
  currentTab: IObservableValue<FormTab>;
}

/**
 * Each name also serves as React key, testID ending and key into strings, so a new tab needs a
 * label there.
 */
const tabs: readonly FormTab[] = ["Editor", "Preview"];

/** Writing a term, and seeing it as it will be saved. */
export const VocabularyFormTopBar = observer(function VocabularyFormTopBar({ currentTab }: Props) {
  const { text, secondaryText } = usePalette();
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        // Read during rendering, which is what makes the bar follow the box.
        const isSelected = tab === currentTab.get();
        return (
          <Touchable
            key={tab}
            testID={`SELECT_TAB_BTN_BY_TAB_TYPE_${tab}`}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, { borderBottomColor: isSelected ? paint.accent : "transparent" }]}
            onPress={() => {
              Keyboard.dismiss();
              // Pressing the selected tab sets an equal value, which MobX doesn't report as a
              // change.
              currentTab.set(tab);
            }}
          >
            <DefaultText kind="listTitle" style={{ color: isSelected ? text : secondaryText }}>
              {strings[tab]}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  tab: { flex: 1, minHeight: 44, alignItems: "center", justifyContent: "center", borderBottomWidth: 2 },
});
