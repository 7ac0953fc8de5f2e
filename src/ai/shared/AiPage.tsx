import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import { TranslateWordbookBar } from "@/dictionary/views/TranslateWordbookBar";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  observableScreen: ObservableScreen;
  selectedCategory: string;
  selectCategory(): void;
  children: ReactNode;
}

/** Blocks of text over the word book that takes what is saved of them. */
export function AiPage({ testID, observableScreen, selectedCategory, selectCategory, children }: Props) {
  const { page, surface, hairline, secondaryText } = usePalette();
  const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen testID={testID} observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal }]}>
        {children}
      </PageScrollView>
      <View
        style={[styles.footer, { paddingHorizontal, backgroundColor: surface, borderTopColor: hairline }]}
      >
        <TranslateWordbookBar
          selectedCategory={selectedCategory}
          color={secondaryText}
          onPress={selectCategory}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingVertical: 16 },
  footer: {
    minHeight: 52,
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: 4,
  },
});
