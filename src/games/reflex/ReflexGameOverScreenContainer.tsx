/*
 * Registers the light box that ends a game, showing a title and a score ring above buttons to
 * restart or to quit. What it shows and what it calls both come in as props from the opener, so
 * the box keeps no state of its own. Closing the card counts as quitting, not as starting again.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { GameBoxCard } from "../boxes/GameBoxCard";
import { ScoreRing } from "../boxes/game-over/ScoreRing";

interface ReflexGameOverParams {
  title: string;
  score: number;
  restart(): void;
  quit(): void;
}

/**
 * Ties the props to the screen name, so that an opener passing the wrong ones fails to compile.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REFLEX_GAME_OVER_SCREEN]: ReflexGameOverParams;
  }
}

/** Ends the game at its first mistake. The functions passed close it themselves. */
export const ReflexGameOverScreenContainer = defineLightBox({
  name: ScreenName.REFLEX_GAME_OVER_SCREEN,
  view: (screen) => {
    const { title, score, restart, quit } = screen.passedProps;
    return (
      <GameBoxCard
        {...toLightBoxViewProps(screen)}
        testID="REFLEX_GAME_OVER_CONTAINER"
        title={title}
        onClose={() => quit()}
      >
        {(theme) => (
          <>
            <ScoreRing theme={theme} score={score} />
            <Button
              testID="RESTART_BTN"
              theme={theme}
              size={ButtonSize.LARGE}
              text={strings.Restart}
              onPress={() => restart()}
            />
            <Button
              testID="QUIT_BTN"
              theme={theme}
              kind="text"
              size={ButtonSize.LARGE}
              text={strings.Quit}
              onPress={() => quit()}
            />
          </>
        )}
      </GameBoxCard>
    );
  },
  // Back must leave the game too, since it is already over and there is nothing to return to. The
  // box is taken down before quit is called.
  onBack: ({ navigatorDelegate, passedProps }) => {
    navigatorDelegate.dismissLightBox();
    passedProps.quit();
    return true;
  },
});
