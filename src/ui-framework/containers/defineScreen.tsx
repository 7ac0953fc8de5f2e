import { observer } from "mobx-react-lite";
import type { FunctionComponent } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { mergeDeep, type NavigationOptions } from "@/platform/navigation";
import type { ObservableScreen } from "../models/ObservableScreen";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import { getScreenOptions, type ScreenKind } from "../styles/getScreenOptions";
import { createBackButton } from "../top-bar/createBackButton";
import type { ContainerDefinition } from "./Container";
import type { OpenScreen, ScreenTools } from "./OpenScreen";
import type { ParamsOf } from "./ScreenParams";

interface Definition<Name, Passed, Model, Delegate> {
  name: Name;
  model?(screen: ScreenTools<Passed>): Model;
  delegate?(screen: OpenScreen<Passed, NoInfer<Model>, undefined>): Delegate;
  /** Of a screen that looks the same whatever the theme of the app. */
  theme?: Theme;
  /** A plain function is made an observer. */
  view: FunctionComponent<OpenScreen<Passed, Model, Delegate>>;

  onMount?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): void;
  onUnmount?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): void;
  onAppear?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): void;
  onDisappear?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): void;
  /** The phone's or browser's back button; true keeps the screen open. With it, no swipe closes the screen. */
  onBack?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): boolean;
}

interface ScreenDefinition<Name, Passed, Model, Delegate> extends Definition<Name, Passed, Model, Delegate> {
  /** Left out by most: cards or rows on the colour of the page. */
  kind?: ScreenKind;
  /** What this screen alone wants of the navigation. */
  options?: NavigationOptions;
  /** Gives the screen a bar with this title and a back button. */
  title?(screen: ScreenTools<Passed>): string;
  /** Any other bar. */
  topBar?(screen: NoInfer<OpenScreen<Passed, Model, Delegate>>): ObservableTopBar;
  topBarID?: string;
}

/** A view that needs a model or delegate of its own must be given one. */
type Needed<Model, Delegate> = (ObservableScreen extends Model ? unknown : { model: unknown }) &
  (undefined extends Delegate ? unknown : { delegate: unknown });

/** A screen or light box, ready to be registered under its name. */
export interface ScreenContainer<Name extends ScreenName = ScreenName> {
  name: Name;
  definition: ContainerDefinition;
  getOptions(theme: Theme): NavigationOptions;
}

/** Erases the types that the definition was checked with, and makes sure that its view observes. */
function prepare(definition: object): ContainerDefinition {
  const prepared = definition as ContainerDefinition;
  const { view } = prepared;
  return typeof view === "function" ? { ...prepared, view: observer(view) } : prepared;
}

/**
 * Makes the container of a screen. Model, delegate and top bar are built in this order, each from what stands
 * before it; everything subscribed through `eventBus` and `observer` ends with the screen.
 */
export function defineScreen<
  Name extends ScreenName,
  Model extends ObservableScreen = ObservableScreen,
  Delegate = undefined,
>(
  definition: ScreenDefinition<Name, ParamsOf<Name>, Model, Delegate> & Needed<Model, Delegate>,
): ScreenContainer<Name> {
  const { kind, options, title, topBar, ...rest } = definition;
  const createTitleBar = (screen: OpenScreen<ParamsOf<Name>, Model, Delegate>) =>
    new ObservableTitleTopBar({
      title: () => title?.(screen) ?? "",
      left: createBackButton(() => screen.navigatorDelegate.dismissScreen()),
    });
  return {
    name: definition.name,
    definition: prepare({ ...rest, topBar: topBar ?? (title && createTitleBar) }),
    getOptions: (theme) =>
      mergeDeep(
        getScreenOptions(definition.theme ?? theme, kind),
        // The system closes a swiped screen without asking it.
        definition.onBack ? { popGesture: false } : undefined,
        options,
      ),
  };
}

/** Makes the container of a light box: a dialog, a menu or a sheet over a screen. */
export function defineLightBox<
  Name extends ScreenName,
  Model extends ObservableScreen = ObservableScreen,
  Delegate = undefined,
>(
  definition: Definition<Name, ParamsOf<Name>, Model, Delegate> & Needed<Model, Delegate>,
): ScreenContainer<Name> {
  return {
    name: definition.name,
    definition: prepare({ ...definition, isLightBox: true }),
    getOptions: () => ({}),
  };
}
