/*
 * Wires the management screen together: a model over the shared set store, a delegate made by the
 * screen's factory, a top bar that follows selection mode, and a view component that draws it all.
 * The model comes first, because the factory needs it to create the delegate. Leaving the screen,
 * by whatever way unmounts it, clears the choice.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import { SetManagementScreen } from "./SetManagementScreen";
import { SetManagementScreenFactory } from "./SetManagementScreenFactory";

/** The languages that the learner learns, learnt and gave up. */
export const SetManagementScreenContainer = defineScreen({
  name: ScreenName.SET_MANAGEMENT_SCREEN,
  topBarID: "SET_MANAGEMENT_TOP_BAR",
  factory: SetManagementScreenFactory,
  model: ({ rootStore }) => new ObservableSetManagementScreen(rootStore.setStore),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    const topBar = new ObservableTitleTopBar({ title: () => strings.manageLanguage, left: back });
    // Reading isSelectionModeOn inside the autorun is what makes the cancel button come and go.
    // The bar object stays the same, and only its right side is replaced.
    observer.autorun(() => {
      topBar.right = observableScreen.isSelectionModeOn
        ? new ObservableTopBarButton({
            testID: "CANCEL_BTN",
            text: strings.Cancel,
            onPress: screenDelegate.clearSelections,
          })
        : null;
    });
    return topBar;
  },
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <SetManagementScreen
      currentSetId={rootStore.setStore.currentSetId}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
    />
  ),
  // The sets are shared with other screens, and so is what is chosen.
  onUnmount: ({ screenDelegate }) => screenDelegate.clearSelections(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // Kept before clearSelections switches the mode off; read afterwards it would be false each
    // time, and back would not stop at ending the choice.
    const wasChoosing = observableScreen.isSelectionModeOn;
    screenDelegate.clearSelections();
    return wasChoosing;
  },
});
