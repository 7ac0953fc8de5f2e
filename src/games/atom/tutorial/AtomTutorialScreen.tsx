/*
 * Registers the atom tutorial, which runs on the same stage and board as the game itself. The
 * model's currentStep selects both the text and the button beneath it. The button's next and back
 * go to the delegate, which moves the step on or leaves the screen, and the view follows the
 * model. On mounting, the board is set up before its reactions to the origin's position are
 * started.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { atomStrings } from "../atomStrings";
import { AtomStage } from "../views/AtomStage";
import { AtomTutorialScreenDelegate, ObservableAtomTutorialScreen } from "./AtomTutorialScreenDelegate";

interface Props {
  currentStep: number;
  next(): void;
  back(): void;
}

/** The way on. The second step has none: it ends when its word is built. */
function AtomTutorialButton({ currentStep, next, back }: Props) {
  // Indexed by step: 0 gives the button to continue, 1 gives undefined and so no button, 2 gives
  // the one that leaves. A step outside the list also shows none.
  const button = [
    { testID: "NEXT_BTN", text: strings.Continue, onPress: next },
    undefined,
    { testID: "DONE_BTN", text: atomStrings.gotIt, onPress: back },
  ][currentStep];
  return button ? <Button {...button} size={ButtonSize.LARGE} style={{ alignSelf: "center" }} /> : null;
}

/**
 * The order must match the steps of the button above: a new step needs an entry in both lists.
 */
const texts = ["tutorialMove", "tutorialBuild", "tutorialMoves"] as const;

/** What the learner is told now. */
const AtomTutorialContent = ({ currentStep }: { currentStep: number }) => (
  <DefaultText aria-live="polite" style={{ color: stage.text, textAlign: "center" }}>
    {atomStrings[texts[currentStep] ?? "tutorialMoves"]}
  </DefaultText>
);

export const AtomTutorialScreenContainer = defineScreen({
  name: ScreenName.ATOM_TUTORIAL_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  // A new model for the screen, so the tutorial begins at step 0 with its own question.
  model: () => new ObservableAtomTutorialScreen(),
  delegate: (screen) => new AtomTutorialScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => (
    <AtomStage
      board={observableScreen}
      delegate={screenDelegate}
      action={
        <AtomTutorialButton
          currentStep={observableScreen.currentStep}
          next={screenDelegate.next}
          back={screenDelegate.back}
        />
      }
      button={<StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={screenDelegate.back} />}
    >
      <AtomTutorialContent currentStep={observableScreen.currentStep} />
    </AtomStage>
  ),
  // The shells and letters come first, so that the two calls that deal with changes of the
  // origin's position find them in place.
  onMount: ({ screenDelegate }) => {
    screenDelegate.initializeShellsAndParticles();
    screenDelegate.autoUnhighlightArcsOnOriginPositionChange();
    screenDelegate.autoMoveParticlesOnOriginPositionChange();
  },
});
