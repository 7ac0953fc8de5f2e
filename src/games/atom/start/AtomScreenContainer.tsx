/*
 * Registers the atom game's start screen and puts together what its delegate works with: term
 * batches for "ATOM", request dialogs and the navigator. The model holds the chosen category names
 * and the screen layout, which the view reads. Taps in GameStartScreen go to the delegate's
 * methods, which are passed as plain callbacks.
 */
import { observable } from "mobx";
import { RequestDialogs } from "@/account/forms/RequestDialogs";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableAtomScreen } from "../../framework/atom/ObservableAtomScreen";
import { TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import { gameScreenStyles } from "../../framework/play/gameScreenStyles";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartScreen } from "../../framework/views/GameStartScreen";
import { stage } from "../../framework/views/stage";
import { AtomScreenDelegate } from "./AtomScreenDelegate";

/**
 * Declaration merging: it gives passedProps below its type for this screen name, with
 * selectedCategoryNames alone taken from the skill game parameters.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

export const AtomScreenContainer = defineScreen({
  name: ScreenName.ATOM_SCREEN,
  styles: gameScreenStyles.screen,
  // Copies the names into a new observable array, so that changes to the screen's list leave the
  // caller's array as it was. Undefined stays undefined, while an empty list is truthy and becomes
  // an empty observable array.
  model: ({ componentId, passedProps: { selectedCategoryNames: names } }) =>
    new ObservableAtomScreen(names && observable.array([...names]), componentId, ScreenName.ATOM_SCREEN),
  delegate: ({ eventBus, observer, props, observableScreen, screenFactory, navigatorDelegate }) => {
    const { rootStore, observableLightBox } = props;
    // The request dialogs are built on this dialog delegate. They share the light box and the
    // observer with the screen's delegate, so both work on the same objects.
    const dialogDelegate = screenFactory.createDialogDelegate(gameScreenStyles.lightBoxes);
    return new AtomScreenDelegate(observableScreen, {
      observer,
      observableLightBox,
      batches: new TermBatchDelegate(eventBus, rootStore.setStore, "ATOM"),
      requestDialogs: new RequestDialogs(dialogDelegate, observableLightBox, observer),
      navigatorDelegate,
    });
  },
  view: ({ observableScreen, screenDelegate }) => (
    <Screen
      testID={observableScreen.screenName}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: stage.ground }}
    >
      <GameStartScreen
        screenLayout={observableScreen.screenLayout}
        name={strings.Atom}
        description={strings.atomDescription}
        icon={Images.GameAtom}
        selectedCategoryNames={observableScreen.selectedCategoryNames}
        selectCategory={screenDelegate.selectCategory}
        onFAQ={screenDelegate.goToTutorial}
        back={screenDelegate.back}
        playNow={screenDelegate.startGame}
      />
    </Screen>
  ),
  onAppear: ({ screenDelegate }) => screenDelegate.saveLastestGame(),
});
