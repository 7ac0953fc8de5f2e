import { createContext, type ReactNode, useContext } from "react";
import { Theme } from "@/core/enums/Theme";
import { getCardPalette, getPalette, type Palette } from "./getPalette";

const CurrentTheme = createContext(Theme.LIGHT);
const OutermostTheme = createContext<Theme | undefined>(undefined);
const IsCard = createContext(false);

interface Props {
  theme: Theme;
  /** What is inside lies as a card on a stage. */
  isCard?: boolean;
  children: ReactNode;
}

/** The theme of all views inside. The outermost one has that of the app; a stage, for one, brings its own. */
export function ThemeProvider({ theme, isCard = false, children }: Props) {
  const outermost = useContext(OutermostTheme) ?? theme;
  return (
    <OutermostTheme value={outermost}>
      <CurrentTheme value={theme}>
        <IsCard value={isCard}>{children}</IsCard>
      </CurrentTheme>
    </OutermostTheme>
  );
}

export const useTheme = (): Theme => useContext(CurrentTheme);

export const usePalette = (): Palette => (useContext(IsCard) ? getCardPalette : getPalette)(useTheme());

/** The theme of the app, whatever the screen or a part of it brings. */
export const useAppTheme = (): Theme => useContext(OutermostTheme) ?? Theme.LIGHT;
