import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import { SetManagementScreen } from "./SetManagementScreen";
import { SetManagementScreenFactory } from "./SetManagementScreenFactory";
import { SetManagementScreenIds } from "./SetManagementScreenIds";

/** The languages that the learner learns, learnt and gave up. */
export const SetManagementScreenContainer = defineScreen({
  name: ScreenName.SET_MANAGEMENT_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.SET_MANAGEMENT_SCREEN, {
    testID: SetManagementScreenIds.TOP_BAR,
  }),
  factory: SetManagementScreenFactory,
  model: ({ componentId, props }) => new ObservableSetManagementScreen(componentId, props.rootStore.setStore),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    const topBar = new ObservableTitleTopBar("", back, null, false, 0, "manageLanguage");
    observer.autorun(() => {
      const { CANCEL_BTN } = SetManagementScreenIds;
      topBar.rightButton = observableScreen.isSelectionModeOn
        ? new ObservableTopBarButton(CANCEL_BTN, strings.Cancel, null, screenDelegate.clearSelections)
        : null;
    });
    return topBar;
  },
  view: ({ props, observableScreen, screenDelegate }) => (
    <SetManagementScreen
      currentSetId={props.rootStore.setStore.currentSetId}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
    />
  ),
  // The sets are shared with other screens, and so is what is chosen.
  onUnmount: ({ screenDelegate }) => screenDelegate.clearSelections(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const wasChoosing = observableScreen.isSelectionModeOn;
    screenDelegate.clearSelections();
    return wasChoosing;
  },
});
