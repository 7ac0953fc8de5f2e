import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { Keyboard, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { defineStyleSheet } from "@/ui-framework/styles/defineStyleSheet";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VocabularyFormIds } from "./VocabularyFormIds";

export type FormTab = "Editor" | "Preview";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  currentTab: IObservableValue<FormTab>;
}

const tabs: readonly FormTab[] = ["Editor", "Preview"];

/** Writing a term, and seeing it as it will be saved. */
export const VocabularyFormTopBar = observer(function VocabularyFormTopBar(props: Props) {
  const { theme, screenLayout, currentTab } = props;
  const { text, secondaryText, accent } = getPalette(theme);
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
