/*
 * Defines the pause box of the atom game. Continuing, the card's close control and a back press
 * all take one path, which dismisses the box and then tells the game through `onClose`. Restart
 * and quit go straight to the functions passed in.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { boxStrings } from "../../boxes/boxStrings";
import { GameBoxCard } from "../../boxes/GameBoxCard";
import { PauseButtons } from "../../boxes/pause/PauseButtons";

interface AtomPausedParams {
  restart(): void;
  quit(): void;
  /** The game goes on. */
  onClose(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_PAUSED_SCREEN]: AtomPausedParams;
  }
}

/**
 * Only what `close` needs, so that both `view` and `onBack` can hand it their whole screen.
 */
interface Paused {
  navigatorDelegate: NavigatorDelegate;
  passedProps: AtomPausedParams;
}

/**
 * The box goes first, then the game is told to go on. Restart and quit do not pass through here,
 * so `onClose` must not hold clean-up that they need.
 */
const close = ({ navigatorDelegate, passedProps }: Paused): void => {
  navigatorDelegate.dismissLightBox();
  passedProps.onClose();
};

/** The game's own restart and quit close it. */
export const AtomPausedScreenContainer = defineLightBox({
  name: ScreenName.ATOM_PAUSED_SCREEN,
  view: (screen) => (
    <GameBoxCard
      {...toLightBoxViewProps(screen)}
      testID="ATOM_PAUSED_CONTAINER"
      title={boxStrings.paused}
      onClose={() => close(screen)}
    >
      {(theme) => (
        <PauseButtons
          theme={theme}
          onContinue={() => close(screen)}
          restart={screen.passedProps.restart}
          quit={screen.passedProps.quit}
        />
      )}
    </GameBoxCard>
  ),
  onBack: (screen) => {
    close(screen);
    return true;
  },
});
