import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { paint } from "@/ui-framework/styles/paint";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { CreateFirstSetScreen } from "./CreateFirstSetScreen";
import { CreateFirstSetScreenDelegate } from "./CreateFirstSetScreenDelegate";
import { CreateFirstSetScreenIds } from "./CreateFirstSetScreenIds";

/** For a learner who has no language, or put them all away: the tabs need one. */
export const CreateFirstSetScreenContainer = defineScreen({
  name: ScreenName.CREATE_FIRST_SET_SCREEN,
  theme: Theme.LIGHT,
  styles: createScreenStyles(SingleScreenStyle, ScreenName.CREATE_FIRST_SET_SCREEN, {
    testID: CreateFirstSetScreenIds.TOP_BAR,
  }),
  delegate: ({ eventBus, props, screenFactory }) =>
    new CreateFirstSetScreenDelegate(
      new AddSetDelegate(eventBus, props.rootStore.userStore),
      screenFactory.createRootScreenDelegate(),
      screenFactory.createDialogDelegate(SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    ),
  topBar: ({ screenDelegate }) => {
    const { LOG_OUT_BTN } = CreateFirstSetScreenIds;
    const icon = { light: "chevron-left", dark: "chevron-left", color: paint.white } as const;
    const leave = new ObservableTopBarButton(LOG_OUT_BTN, null, null, screenDelegate.showConfirmLogout, icon);
    leave.label = strings.logOut;
    return new ObservableTitleTopBar("", leave);
  },
  view: ({ props, observableScreen, screenDelegate }) => (
    <CreateFirstSetScreen
      observableScreen={observableScreen}
      languages={props.rootStore.remoteConfigStore.existingRemoteConfig.languages}
      screenDelegate={screenDelegate}
    />
  ),
  onBack: ({ screenDelegate }) => {
    screenDelegate.showConfirmLogout();
    return true;
  },
});
