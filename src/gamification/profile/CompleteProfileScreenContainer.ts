/*
 * Binds a model, a delegate and a view to the name of the profile-completion screen. The model is
 * made from the current user; the delegate is given that model along with the event bus, user
 * store, dialogs and navigator.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CompleteProfileScreen } from "./CompleteProfileScreen";
import { CompleteProfileScreenDelegate } from "./CompleteProfileScreenDelegate";
import { ObservableCompleteProfileScreen } from "./ObservableCompleteProfileScreen";

export const CompleteProfileScreenContainer = defineScreen({
  name: ScreenName.COMPLETE_PROFILE_SCREEN,
  model: ({ rootStore }) => new ObservableCompleteProfileScreen(rootStore.userStore.currentUser),
  delegate: ({ eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) =>
    new CompleteProfileScreenDelegate(
      observableScreen,
      eventBus,
      rootStore.userStore,
      dialogDelegate,
      navigatorDelegate,
    ),
  view: CompleteProfileScreen,
});
