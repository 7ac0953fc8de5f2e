/*
 * Turns a short description of a settings screen into a full screen container. The keeper's
 * current settings fill the observable screen, the view works on them there, and the delegate gets
 * a keeper of its own to store them. The top bar's buttons and the back handler all lead to the
 * same save, so each of these ways out stores the settings.
 */
import type { ReactNode } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { defineScreen, type ScreenContainer } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import {
  GameSettingsScreenDelegate,
  ObservableSettingsScreen,
  type OpenSettings,
  type SettingsKeeper,
} from "./GameSettingsScreenDelegate";

interface SettingsScreen<Settings extends object, Name> {
  name: Name;
  topBarId: string;
  getTitle(passedProps: ParamsOf<Name>): string;
  /** Beside the back button, which saves as well. */
  hasSaveButton?: boolean;
  /**
   * Runs twice for a screen, once to read the settings for the model and once for the delegate
   * that saves. A keeper must therefore read from the stores and not count on anything remembered
   * by the other instance.
   */
  createKeeper(eventBus: EventBus, rootStore: RootStores): SettingsKeeper<Settings>;
  /**
   * NoInfer keeps the view from shaping the Settings type: it is inferred elsewhere, above all
   * from the keeper, and the view is only checked against it.
   */
  view(screen: OpenSettings<NoInfer<Settings>, ParamsOf<Name>>): ReactNode;
  /** The screen has closed, and its settings are stored. */
  onSaved?(settings: Settings, passedProps: ParamsOf<Name>): void;
}

/** Makes the container of a screen on which settings are changed, and stored when it is left. */
export function defineSettingsScreen<Settings extends object, Name extends ScreenName>({
  name,
  topBarId,
  getTitle,
  hasSaveButton = false,
  createKeeper,
  view,
  onSaved,
}: SettingsScreen<Settings, Name>): ScreenContainer<Name> {
  return defineScreen({
    name,
    topBarID: topBarId,
    model: ({ eventBus, rootStore }) =>
      new ObservableSettingsScreen(createKeeper(eventBus, rootStore).getCurrentSettings()),
    delegate: (screen) =>
      new GameSettingsScreenDelegate(screen, createKeeper(screen.eventBus, screen.rootStore), (settings) =>
        onSaved?.(settings, screen.passedProps),
      ),
    // Both save and hasChanges are taken off the delegate here, so they must work without being
    // called on it.
    topBar: ({ passedProps, screenDelegate: { save, hasChanges } }) =>
      hasSaveButton
        ? createSaveBar({ title: () => getTitle(passedProps), hasChanges, onBack: save, onSave: save })
        : new ObservableTitleTopBar({ title: getTitle(passedProps), left: createBackButton(save) }),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view,
  });
}
