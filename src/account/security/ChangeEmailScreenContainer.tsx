/*
 * Registers the change-of-address screen and puts its parts together: state, delegate, top bar and
 * view. Each part is made by a function that takes what it needs from the open screen, and the
 * view itself is a component that knows only its props.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { ChangeEmailScreen } from "./ChangeEmailScreen";
import { ChangeEmailScreenDelegate } from "./ChangeEmailScreenDelegate";
import { ChangeEmailScreenIds } from "./ChangeEmailScreenIds";
import { ObservableChangeEmailScreen } from "./ObservableChangeEmailScreen";

export const ChangeEmailScreenContainer = defineScreen({
  name: ScreenName.CHANGE_EMAIL_SCREEN,
  factory: FormScreenFactory,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.CHANGE_EMAIL_SCREEN, {
    testID: ChangeEmailScreenIds.TOP_BAR,
  }),
  // The state gets the id of this one opened component together with the screen's name.
  model: ({ componentId }) => new ObservableChangeEmailScreen(componentId, ScreenName.CHANGE_EMAIL_SCREEN),
  // The delegate receives its helpers one by one; its dialogs come from the screen factory and use
  // the light box styles of the inner forms.
  delegate: ({ eventBus, observableScreen, props, screenFactory, navigatorDelegate }) =>
    new ChangeEmailScreenDelegate(
      eventBus,
      observableScreen,
      props.rootStore.userStore,
      screenFactory.createRequestDialogs(InnerFormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  // The bar and the form share one changeEmail, so both ways of saving behave alike.
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar("Change_Email", navigatorDelegate, screenDelegate.changeEmail),
  view: ({ props, observableScreen, screenDelegate }) => (
    <ChangeEmailScreen
      userStore={props.rootStore.userStore}
      observableScreen={observableScreen}
      onSave={screenDelegate.changeEmail}
    />
  ),
});
