/*
 * Lays out a scrolling column of blocks with a fixed bar below it that shows the selected word
 * book and opens the choice of another. Both take their side margin from the current screen width,
 * so they stay aligned when it changes. As an observer, the page renders again when the observable
 * width or category that it reads changes.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import type { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import { TranslateWordbookBar } from "@/dictionary/views/TranslateWordbookBar";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  observableScreen: ObservableScreen;
  activeBookDelegate: ActiveBookDelegate;
  /**
   * Created by the caller, so observables read while building them are tracked by the caller's
   * render and not by this one.
   */
  children: ReactNode;
}

/** Blocks of text over the word book that takes what is saved of them. */
export const AiPage = observer(function AiPage(props: Props) {
  const { testID, observableScreen, activeBookDelegate, children } = props;
  const { page, surface, hairline, secondaryText } = usePalette();
  // One value for the content and the footer; separate ones could put their edges out of line.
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
          selectedCategory={activeBookDelegate.state.selectedCategory}
          color={secondaryText}
          onPress={activeBookDelegate.openSelectActiveBook}
        />
      </View>
    </Screen>
  );
});

/**
 * The footer follows the scroll view and is not inside it, so it stays in place while the blocks
 * move.
 */
const styles = StyleSheet.create({
  content: { gap: 4, paddingVertical: 16 },
  footer: {
    minHeight: 52,
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: 4,
  },
});
