import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableAtomQuestion } from "../../framework/atom/ObservableAtomQuestion";
import { ObservableAtomTutorialScreen } from "../../framework/atom/ObservableAtomTutorialScreen";
import { gameScreenStyles } from "../../framework/play/gameScreenStyles";
import { gameIds } from "../../framework/views/gameIds";
import { StageButton } from "../../framework/views/StageButton";
import { createAtomValues } from "../createAtomValues";
import { AtomStage } from "../views/AtomStage";
import { AtomTutorialButton } from "./AtomTutorialButton";
import { AtomTutorialContent } from "./AtomTutorialContent";
import { type AtomTutorialModel, AtomTutorialScreenDelegate } from "./AtomTutorialScreenDelegate";

export const AtomTutorialScreenContainer = defineScreen({
  name: ScreenName.ATOM_TUTORIAL_SCREEN,
  styles: gameScreenStyles.screen,
  model: ({ componentId }): AtomTutorialModel => {
    const question = new ObservableAtomQuestion("____", "ATOM", "", observable.array([..."ATOMK"]));
    return new ObservableAtomTutorialScreen(
      0,
      ...createAtomValues(question, false, componentId, ScreenName.ATOM_TUTORIAL_SCREEN),
    );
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
      button={
        <StageButton testID={gameIds.BACK_BTN} icon="x" label={strings.Close} onPress={screenDelegate.back} />
      }
    >
      <AtomTutorialContent currentStep={observableScreen.currentStep} />
    </AtomStage>
  ),
  onMount: ({ screenDelegate }) => {
    screenDelegate.initializeShellsAndParticles();
    screenDelegate.autoUnhighlightArcsOnOriginPositionChange();
    screenDelegate.autoMoveParticlesOnOriginPositionChange();
  },
});
