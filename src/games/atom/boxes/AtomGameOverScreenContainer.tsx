/*
 * Defines the light box that ends a lost game, with the score, the number of words and the choice
 * to restart or quit. Whoever opens it passes the figures and both functions. The card's close
 * control and the quit button lead to the same `quit`, so closing the box never returns to the
 * finished game.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { GameBoxCard } from "../../boxes/GameBoxCard";
import { ScoreRing } from "../../boxes/game-over/ScoreRing";
import { atomStrings } from "../atomStrings";

interface AtomGameOverParams {
  title: string;
  /**
   * A plain number, read when the box is opened. It does not follow the game's stats afterwards.
   */
  score: number;
  correctCount: number;
  restart(): void;
  quit(): void;
}

/**
 * Merged into the shared interface, so that the params are typed by screen name. It adds nothing
 * at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_GAME_OVER_SCREEN]: AtomGameOverParams;
  }
}

/** The moves have run out. The functions passed close it themselves. */
export const AtomGameOverScreenContainer = defineLightBox({
  name: ScreenName.ATOM_GAME_OVER_SCREEN,
  // The card hands its theme to the function inside it, so the ring, the text and the buttons all
  // take their colours from the same one. The arrow functions keep the arguments of a press away
  // from `restart` and `quit`.
  view: (screen) => {
    const { title, score, correctCount, restart, quit } = screen.passedProps;
    return (
      <GameBoxCard
        {...toLightBoxViewProps(screen)}
        testID="ATOM_GAME_OVER_CONTAINER"
        title={title}
        onClose={() => quit()}
      >
        {(theme) => (
          <>
            <ScoreRing theme={theme} score={score} />
            <DefaultText style={[styles.count, { color: getPalette(theme).secondaryText }]}>
              {`${atomStrings.words}: ${correctCount}`}
            </DefaultText>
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
  onBack: ({ navigatorDelegate, passedProps }) => {
    navigatorDelegate.dismissLightBox();
    passedProps.quit();
    return true;
  },
});

const styles = StyleSheet.create({ count: { textAlign: "center" } });
