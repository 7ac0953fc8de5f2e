import type { ComponentType } from "react";
import { ThemeProvider, useAppTheme } from "@/ui-framework/styles/ThemeContext";

/** For the cards that lie on the night of a game: they keep the theme of the app. */
export function onPaper<Props extends object>(Card: ComponentType<Props>) {
  return function OnPaper(props: Props) {
    return (
      <ThemeProvider theme={useAppTheme()} isCard>
        <Card {...props} />
      </ThemeProvider>
    );
  };
}
