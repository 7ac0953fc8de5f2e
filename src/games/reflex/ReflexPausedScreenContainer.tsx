/*
 * Registers the light box shown while a game is paused, with ways to continue, restart or quit.
 * All three arrive as functions in the props, so the box knows nothing of the timers it holds up.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { GameBoxCard } from "../boxes/GameBoxCard";
import { PauseButtons } from "../boxes/pause/PauseButtons";

interface ReflexPausedParams {
  continue(): void;
  restart(): void;
  quit(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REFLEX_PAUSED_SCREEN]: ReflexPausedParams;
  }
}

/** The functions passed close it themselves. */
export const ReflexPausedScreenContainer = defineLightBox({
  name: ScreenName.REFLEX_PAUSED_SCREEN,
  view: (screen) => {
    // Renamed because continue is a reserved word and can't name a variable.
    const { restart, quit, continue: resume } = screen.passedProps;
    return (
      <GameBoxCard
        {...toLightBoxViewProps(screen)}
        testID="REFLEX_PAUSED_CONTAINER"
        title="Paused"
        onClose={() => resume()}
      >
        {(theme) => <PauseButtons theme={theme} onContinue={() => resume()} restart={restart} quit={quit} />}
      </GameBoxCard>
    );
  },
  // Back means continue here, as closing the card does, so that a stray press never costs the
  // learner the game.
  onBack: ({ navigatorDelegate, passedProps }) => {
    navigatorDelegate.dismissLightBox();
    passedProps.continue();
    return true;
  },
});
