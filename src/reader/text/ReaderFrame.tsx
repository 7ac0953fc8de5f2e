/*
 * Gives a reader its theme in three places: the navigator's screen options, the background of the
 * screen, and the theme context that its children read.
 */
import { type ReactNode, useEffect } from "react";
import type { Theme } from "@/core/enums/Theme";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { getScreenOptions } from "@/ui-framework/styles/getScreenOptions";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  theme: Theme;
  observableScreen: ObservableScreen;
  navigatorDelegate: NavigatorDelegate;
  children: ReactNode;
}

/** The screen of the readers of texts, scans and documents, in the reader's own theme. */
export function ReaderFrame({ theme, navigatorDelegate, children, ...screen }: Props) {
  // The navigator is outside React's tree, so its options are merged in an effect, which runs
  // again when the theme or the navigator changes.
  useEffect(() => {
    navigatorDelegate.mergeOptions(getScreenOptions(theme));
  }, [theme, navigatorDelegate]);
  // The background comes from `getPalette(theme)` because this component stands outside the
  // `ThemeProvider` that it renders.
  return (
    <Screen {...screen} useSafeAreaView style={{ backgroundColor: getPalette(theme).surface }}>
      <ThemeProvider theme={theme}>{children}</ThemeProvider>
    </Screen>
  );
}
