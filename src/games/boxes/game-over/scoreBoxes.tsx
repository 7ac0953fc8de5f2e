import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getSigns } from "@/core/strings/getSigns";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { GameOverButtons } from "./GameOverButtons";
import { Score } from "./Score";

interface ScoreParams {
  title: string;
  /** What the learner did not know. */
  answer?: string;
  score: number;
  /** Words found, where they are not the score. */
  correctCount?: number;
  restart(): void;
  quit(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REFLEX_GAME_OVER_SCREEN]: ScoreParams;
    [ScreenName.ATOM_GAME_OVER_SCREEN]: ScoreParams;
  }
}

const testIDs = {
  [ScreenName.REFLEX_GAME_OVER_SCREEN]: "REFLEX_GAME_OVER_CONTAINER",
  [ScreenName.ATOM_GAME_OVER_SCREEN]: "ATOM_GAME_OVER_CONTAINER",
};

/** A game of fast fingers goes on for a moment after it has ended: no touch that was meant for it closes the box. */
const REST = 1000;

/** Makes the light box that ends a game early. The functions passed close it themselves. */
const defineScoreBox = <Name extends keyof typeof testIDs>(name: Name) =>
  defineLightBox({
    name,
    view: (screen) => {
      const { text, secondaryText } = usePalette();
      const { title, answer, score, correctCount, restart, quit } = screen.passedProps;
      const isLow = isLowScreen(screen.observableScreen.screenLayout);
      return (
        <LightBoxContainerWithTitle
          {...screen}
          testID={testIDs[name]}
          screenID={name}
          title={title}
          rest={REST}
          onClose={() => quit()}
        >
          {answer ? <DefaultText style={[styles.text, { color: text }]}>{answer}</DefaultText> : null}
          <View style={isLow ? styles.row : styles.part}>
            <View style={[styles.part, isLow ? styles.half : undefined]}>
              <Score score={score} />
              {correctCount === undefined ? null : (
                <DefaultText style={[styles.text, { color: secondaryText }]}>
                  {boxStrings.words + getSigns().colon + correctCount}
                </DefaultText>
              )}
            </View>
            <View style={[styles.part, isLow ? styles.half : undefined]}>
              <GameOverButtons restart={restart} quit={quit} />
            </View>
          </View>
        </LightBoxContainerWithTitle>
      );
    },
    onBack: ({ navigatorDelegate, passedProps }) => {
      navigatorDelegate.dismissLightBox();
      passedProps.quit();
      return true;
    },
  });

/** Ends the game at its first mistake. */
export const ReflexGameOverScreenContainer = defineScoreBox(ScreenName.REFLEX_GAME_OVER_SCREEN);

/** Ends the game when its moves have run out. */
export const AtomGameOverScreenContainer = defineScoreBox(ScreenName.ATOM_GAME_OVER_SCREEN);

const styles = StyleSheet.create({
  text: { textAlign: "center" },
  part: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  half: { flex: 1 },
});
