/*
 * Builds light boxes that show a score ring, an optional count of words, and buttons to restart or
 * quit. One factory serves two screens that differ only in screen name and test ID. The view keeps
 * no state: everything shown comes from the params, and each way out ends in one of the two passed
 * functions.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { ScoreRing } from "./ScoreRing";

interface ScoreParams {
  title: string;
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

/**
 * The keys are also the names that defineScoreBox accepts. A further screen needs an entry here
 * and one in ScreenParams.
 */
const testIDs = {
  [ScreenName.REFLEX_GAME_OVER_SCREEN]: "REFLEX_GAME_OVER_CONTAINER",
  [ScreenName.ATOM_GAME_OVER_SCREEN]: "ATOM_GAME_OVER_CONTAINER",
};

/** Makes the light box that ends a game early. The functions passed close it themselves. */
export const defineScoreBox = <Name extends keyof typeof testIDs>(name: Name) =>
  defineLightBox({
    name,
    view: (screen) => {
      const { secondaryText } = usePalette();
      // Only an undefined correctCount hides its line; a count of 0 is shown, as "Words: 0" in
      // English.
      const { title, score, correctCount, restart, quit } = screen.passedProps;
      // A touch beside the card counts as quitting. The arrow functions around quit and restart
      // keep press events from reaching them as arguments.
      return (
        <LightBoxContainerWithTitle
          {...toLightBoxViewProps(screen)}
          testID={testIDs[name]}
          screenID={name}
          title={title}
          onClose={() => quit()}
        >
          <ScoreRing score={score} />
          {correctCount === undefined ? null : (
            <DefaultText style={[styles.count, { color: secondaryText }]}>
              {`${boxStrings.words}: ${correctCount}`}
            </DefaultText>
          )}
          <Button
            testID="RESTART_BTN"
            size={ButtonSize.LARGE}
            text={strings.Restart}
            onPress={() => restart()}
          />
          <Button
            testID="QUIT_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Quit}
            onPress={() => quit()}
          />
        </LightBoxContainerWithTitle>
      );
    },
    // Going back dismisses the box and then calls quit, in that order; the buttons in the view
    // call their function directly.
    onBack: ({ navigatorDelegate, passedProps }) => {
      navigatorDelegate.dismissLightBox();
      passedProps.quit();
      return true;
    },
  });

const styles = StyleSheet.create({ count: { textAlign: "center" } });
