/*
 * Gives settings screens their frame: a themed `Screen` whose content scrolls, with side padding
 * worked out from the observable screen width. The component is an observer, so a new width in the
 * model's `screenLayout` draws the page again.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import { PageScrollView } from "../lists/pageScrolling";
import type { ObservableScreen } from "../models/ObservableScreen";
import { usePalette } from "../styles/ThemeContext";
import { Screen } from "./Screen";

interface Props {
  testID: string;
  observableScreen: ObservableScreen;
  children: ReactNode;
}

/** The scrolling page of a settings screen, for groups of rows. */
export const SettingsPage = observer(function SettingsPage(props: Props) {
  const { testID, observableScreen, children } = props;
  const { page } = usePalette();
  // Groups have a margin of their own.
  const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width) - 16;
  return (
    <Screen testID={testID} observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <PageScrollView
        testID="MORE_SCROLL_VIEW"
        contentContainerStyle={[styles.content, { paddingHorizontal }]}
      >
        {children}
      </PageScrollView>
    </Screen>
  );
});

/**
 * Just the vertical padding can live in a static sheet. The horizontal one depends on the width
 * and is added at drawing: a page margin of 20 would leave 4.
 */
const styles = StyleSheet.create({ content: { paddingVertical: 16 } });
