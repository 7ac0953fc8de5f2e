import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import type { ContainerClass } from "@/ui-framework/containers/ContainerClass";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { createSavedOnLeavingStyles } from "@/ui-framework/forms/createSavedOnLeavingStyles";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { LessonScreenStyle } from "@/ui-framework/styles/LessonScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createNightStyles } from "../../framework/play/createNightStyles";
import { ObservableSettingsScreen } from "./ObservableSettingsScreen";
import type { OpenSettings } from "./OpenSettings";
import type { SettingsKeeper } from "./SettingsKeeper";
import { SettingsScreenDelegate } from "./SettingsScreenDelegate";

interface SettingsScreen<Settings extends object, Name> {
  name: Name;
  topBarId: string;
  getTitle(): string;
  /** Dark in both themes, like the games. */
  isNight?: boolean;
  /** Beside the back button, which saves as well. */
  hasSaveButton?: boolean;
  createKeeper(eventBus: EventBus, rootStore: RootStores): SettingsKeeper<Settings>;
  view(screen: OpenSettings<NoInfer<Settings>, ParamsOf<Name>>): ReactNode;
  /** The screen has closed, and its settings are stored. */
  onSaved?(settings: Settings, passedProps: ParamsOf<Name>): void;
}

/** Makes the container of a screen on which settings are changed, and stored when it is left. */
export function defineSettingsScreen<Settings extends object, Name extends ScreenName>(
  definition: SettingsScreen<Settings, Name>,
): ContainerClass<Name> {
  const { name, topBarId, getTitle, isNight = false, createKeeper, onSaved } = definition;
  const View = observer(definition.view);
  return defineScreen({
    name,
    theme: isNight ? Theme.DARK : undefined,
    styles: isNight ? createNightStyles(name, topBarId) : createSavedOnLeavingStyles(name, topBarId),
    model: ({ componentId, eventBus, props }) => {
      const settings = createKeeper(eventBus, props.rootStore).getCurrentSettings();
      return new ObservableSettingsScreen(settings, componentId, name);
    },
    delegate: ({ eventBus, props, observableScreen, screenFactory, navigatorDelegate }) => {
      const dialogDelegate = screenFactory.createDialogDelegate(LessonScreenStyle.LIGHT_BOX_SCREEN_STYLES);
      return new SettingsScreenDelegate(
        observableScreen,
        createKeeper(eventBus, props.rootStore),
        new RequestDialogs(dialogDelegate),
        navigatorDelegate,
        (settings) => onSaved?.(settings, props.passedProps),
      );
    },
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar(
        getTitle(),
        createBackButton(screenDelegate.save),
        definition.hasSaveButton
          ? new ObservableTopBarButton("SAVE_BTN", strings.Save, null, screenDelegate.save)
          : null,
      ),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ observableScreen, screenDelegate, navigatorDelegate, props, eventBus }) => (
      <View
        screen={observableScreen}
        delegate={screenDelegate}
        passedProps={props.passedProps}
        rootStore={props.rootStore}
        eventBus={eventBus}
        navigatorDelegate={navigatorDelegate}
      />
    ),
  });
}
