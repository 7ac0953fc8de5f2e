/*
 * Registers the atom tutorial with a fixed question in its model and the game's own stage as its
 * view. The current step goes from the model to the text and to the button. The button's callbacks
 * go to the delegate, which changes the step or closes the screen.
 */
import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { StageButton } from "@/exercises/stage/StageButton";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableAtomQuestion } from "../models/ObservableAtomQuestion";
import { ObservableAtomTutorialScreen } from "../models/ObservableAtomTutorialScreen";
import { AtomStage } from "../views/AtomStage";
import { AtomTutorialButton } from "./AtomTutorialButton";
import { AtomTutorialContent } from "./AtomTutorialContent";
import { type AtomTutorialModel, AtomTutorialScreenDelegate } from "./AtomTutorialScreenDelegate";

export const AtomTutorialScreenContainer = defineScreen({
  name: ScreenName.ATOM_TUTORIAL_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  model: (): AtomTutorialModel => {
    // The four underscores stand for the four letters of "ATOM", because the gap must be as long
    // as the answer. Spreading "ATOMK" gives the letters A, T, O, M and K, so K is left over when
    // the word is built.
    const question = new ObservableAtomQuestion("____", "ATOM", "", observable.array([..."ATOMK"]));
    return new ObservableAtomTutorialScreen({ question });
  },
  delegate: ({ observer, observableScreen, navigatorDelegate }) =>
    new AtomTutorialScreenDelegate(observer, observableScreen, navigatorDelegate),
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
  // Setting up the shells and letters has to stay ahead of the two calls that act on changes of
  // the origin's position.
  onMount: ({ screenDelegate }) => {
    screenDelegate.initializeShellsAndParticles();
    screenDelegate.autoUnhighlightArcsOnOriginPositionChange();
    screenDelegate.autoMoveParticlesOnOriginPositionChange();
  },
});
