import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { Keyboard, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { defineStyleSheet } from "@/ui-framework/styles/defineStyleSheet";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { VocabularyFormIds } from "./VocabularyFormIds";

export type FormTab = "Editor" | "Preview";

interface Props {
  screenLayout: Layout;
  currentTab: IObservableValue<FormTab>;
}

const tabs: readonly FormTab[] = ["Editor", "Preview"];

/** Writing a term, and seeing it as it will be saved. */
export const VocabularyFormTopBar = observer(function VocabularyFormTopBar(props: Props) {
  const { screenLayout, currentTab } = props;
  const theme = useTheme();
  const { text, secondaryText, accent } = usePalette();
  const styles = vocabularyFormTopBarResponsiveStyles.compile(screenLayout, theme);
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        const isSelected = tab === currentTab.get();
        return (
          <Touchable
            key={tab}
            testID={VocabularyFormIds.SELECT_TAB_BTN_BY_TAB_TYPE(tab)}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, { borderBottomColor: isSelected ? accent : "transparent" }]}
            onPress={() => {
              Keyboard.dismiss();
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

const vocabularyFormTopBarResponsiveStyles = defineStyleSheet({
  baseStyles: () => ({
    bar: { flexDirection: "row" },
    tab: { flex: 1, minHeight: 44, alignItems: "center", justifyContent: "center", borderBottomWidth: 2 },
  }),
});
