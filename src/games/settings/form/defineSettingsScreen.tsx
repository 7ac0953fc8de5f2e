import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { defineScreen, type ScreenContainer } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { GameSettingsScreenDelegate } from "./GameSettingsScreenDelegate";
import { ObservableSettingsScreen } from "./ObservableSettingsScreen";
import type { OpenSettings } from "./OpenSettings";
import type { SettingsKeeper } from "./SettingsKeeper";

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
): ScreenContainer<Name> {
  const { name, topBarId, getTitle, isNight = false, createKeeper, onSaved } = definition;
  const View = observer(definition.view);
  return defineScreen({
    name,
    theme: isNight ? Theme.DARK : undefined,
    kind: "page",
    topBarID: topBarId,
    model: ({ eventBus, rootStore }) => {
      const settings = createKeeper(eventBus, rootStore).getCurrentSettings();
      return new ObservableSettingsScreen(settings);
    },
    delegate: ({ eventBus, props, observableScreen, dialogDelegate, navigatorDelegate, rootStore }) =>
      new GameSettingsScreenDelegate(
        observableScreen,
        createKeeper(eventBus, rootStore),
        new SettingSaveDelegate(eventBus, new RequestDialogs(dialogDelegate), navigatorDelegate),
        navigatorDelegate,
        (settings) => onSaved?.(settings, props.passedProps),
      ),
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar({
        title: getTitle(),
        left: createBackButton(screenDelegate.save),
        right: definition.hasSaveButton
          ? new ObservableTopBarButton({
              testID: "SAVE_BTN",
              text: strings.Save,
              onPress: screenDelegate.save,
            })
          : null,
      }),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ observableScreen, screenDelegate, navigatorDelegate, props, eventBus, rootStore }) => (
      <View
        screen={observableScreen}
        delegate={screenDelegate}
        passedProps={props.passedProps}
        rootStore={rootStore}
        eventBus={eventBus}
        navigatorDelegate={navigatorDelegate}
      />
    ),
  });
}
