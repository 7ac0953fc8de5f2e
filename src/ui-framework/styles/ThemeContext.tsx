import { createContext, type ReactNode, useContext } from "react";
import { Theme } from "@/core/enums/Theme";
import { getPalette, type Palette } from "./getPalette";

const CurrentTheme = createContext(Theme.LIGHT);
const OutermostTheme = createContext<Theme | undefined>(undefined);

interface Props {
  theme: Theme;
  children: ReactNode;
}

/** The theme of all views inside. The outermost one has that of the app; a stage, for one, brings its own. */
export function ThemeProvider({ theme, children }: Props) {
  const outermost = useContext(OutermostTheme) ?? theme;
  return (
    <OutermostTheme value={outermost}>
      <CurrentTheme value={theme}>{children}</CurrentTheme>
    </OutermostTheme>
  );
}

export const useTheme = (): Theme => useContext(CurrentTheme);

export const usePalette = (): Palette => getPalette(useTheme());

/** The theme of the app, whatever the screen or a part of it brings. */
export const useAppTheme = (): Theme => useContext(OutermostTheme) ?? Theme.LIGHT;
