/*
 * Shows the pause box over a game and turns the ways of leaving it into the caller's callbacks.
 * The continue button, the card's close and the back action share one path, resume. Restart and
 * quit go to the buttons unchanged, so this box does not dismiss itself for them.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { boxStrings } from "../boxStrings";
import { GameBoxCard } from "../GameBoxCard";
import { PauseButtons } from "./PauseButtons";

interface PauseGameParams {
  continue(): void;
  restart(): void;
  quit(): void;
  /**
   * When true, the restart callback is withheld from the buttons, which then leave that button
   * out. The callback itself is still required.
   */
  hideRestart?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PAUSE_GAME]: PauseGameParams;
  }
}

interface Paused {
  navigatorDelegate: NavigatorDelegate;
  passedProps: PauseGameParams;
}

const resume = ({ navigatorDelegate, passedProps }: Paused): void => {
  // The box is dismissed before the game is told to go on, so continue is called with the
  // dismissal already requested.
  navigatorDelegate.dismissLightBox();
  passedProps.continue();
};

/** Over a paused game. The game's own restart and quit close it. */
export const PauseGameContainer = defineLightBox({
  name: ScreenName.PAUSE_GAME,
  view: (screen) => {
    const { restart, quit, hideRestart } = screen.passedProps;
    return (
      <GameBoxCard
        {...toLightBoxViewProps(screen)}
        testID="PAUSE_GAME_CONTAINER"
        title={boxStrings.paused}
        onClose={() => resume(screen)}
      >
        {(theme) => (
          <PauseButtons
            theme={theme}
            onContinue={() => resume(screen)}
            restart={hideRestart ? undefined : restart}
            quit={quit}
          />
        )}
      </GameBoxCard>
    );
  },
  // Going back counts as continuing, not as quitting.
  onBack: (screen) => {
    resume(screen);
    return true;
  },
});
