import { observer } from "mobx-react-lite";
import type { FunctionComponent } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { strings } from "@/core/strings/strings";
import type { NavigationOptions } from "@/platform/navigation";
import { ObservableScreen } from "../models/ObservableScreen";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import { ThemeProvider } from "../styles/ThemeContext";
import { createBackButton } from "../top-bar/createBackButton";
import { Container } from "./Container";
import type { ContainerClass } from "./ContainerClass";
import { measureScreen } from "./measureScreen";
import type { OpenScreen, StartingScreen } from "./OpenScreen";
import { ScreenFactory } from "./ScreenFactory";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps, ShownProps } from "./ScreenProps";

/** The option sets of a screen, as the style helpers make them. */
export interface ScreenOptionSets {
  SCREEN_FULL_LIGHT_STYLES: NavigationOptions;
  SCREEN_FULL_DARK_STYLES: NavigationOptions;
  SCREEN_LIGHT_STYLES_ONLY: NavigationOptions;
  SCREEN_DARK_STYLES_ONLY: NavigationOptions;
}

type MakesNavigator = Pick<ScreenFactory, "createNavigatorDelegate">;

type FactoryClass<Passed, Factory> = new (
  props: ScreenProps<Passed>,
  eventBus: EventBus,
  observer: Observer,
) => Factory;

interface Definition<Name, Passed, Factory, Model, Delegate> {
  name: Name;
  /** Left out by screens whose delegates are all made here. */
  factory?: FactoryClass<Passed, Factory>;
  model?(screen: StartingScreen<Passed, Factory>): Model;
  delegate?(screen: StartingScreen<Passed, Factory> & { observableScreen: NoInfer<Model> }): Delegate;
  /** Of a screen that looks the same whatever the theme of the app. */
  theme?: Theme;
  /** A plain function is made an observer. */
  view: FunctionComponent<OpenScreen<Passed, Factory, Model, Delegate>>;

  onMount?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): void;
  onUnmount?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): void;
  onAppear?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): void;
  onDisappear?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): void;
  /** The phone's or browser's back button; true keeps the screen open. With it, no swipe closes the screen. */
  onBack?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): boolean;
}

interface ScreenDefinition<Name, Passed, Factory, Model, Delegate>
  extends Definition<Name, Passed, Factory, Model, Delegate> {
  styles: ScreenOptionSets;
  /** A shared text, or a function that gives any. The bar then has that title and a back button. */
  title?: keyof typeof strings | ((screen: StartingScreen<Passed, Factory>) => string);
  /** Any other bar. */
  topBar?(screen: NoInfer<OpenScreen<Passed, Factory, Model, Delegate>>): ObservableTopBar;
}

/** A view that needs a model or delegate of its own must be given one. */
type Needed<Model, Delegate> = (ObservableScreen extends Model ? unknown : { model: unknown }) &
  (undefined extends Delegate ? unknown : { delegate: unknown });

type AnyOpenScreen = OpenScreen<object, ScreenFactory, ObservableScreen, unknown>;
type AnyDefinition = Definition<ScreenName, object, ScreenFactory, ObservableScreen, unknown>;

/** Erases the types that the definition was checked with, and makes sure that its view observes. */
function prepare(definition: object): AnyDefinition {
  const prepared = definition as AnyDefinition;
  const { view } = prepared;
  return typeof view === "function" ? { ...prepared, view: observer(view) } : prepared;
}

abstract class DefinedContainer extends Container {
  protected readonly screen: AnyOpenScreen;

  constructor(
    props: ScreenProps,
    private readonly definition: AnyDefinition,
  ) {
    super(props);
    const { name, factory = ScreenFactory, model, delegate } = definition;
    const screenFactory = new factory(props, this.eventBus, this.observer);
    const starting = {
      props,
      passedProps: props.passedProps,
      componentId: props.componentId,
      eventBus: this.eventBus,
      observer: this.observer,
      themeStore: props.rootStore.themeStore,
      screenFactory,
      navigatorDelegate: screenFactory.createNavigatorDelegate(),
    };
    const observableScreen = model?.(starting) ?? new ObservableScreen(props.componentId, name);
    this.observableScreen = observableScreen;
    this.screen = {
      ...starting,
      observableScreen,
      screenDelegate: delegate?.({ ...starting, observableScreen }),
    };
    // Before any view observes it: React lets no view change what another one has drawn while it draws.
    measureScreen(observableScreen);
  }

  override componentDidMount(): void {
    this.definition.onMount?.(this.screen);
  }

  override componentWillUnmount(): void {
    this.definition.onUnmount?.(this.screen);
  }

  override componentDidAppear(): void {
    this.definition.onAppear?.(this.screen);
  }

  override componentDidDisappear(): void {
    this.definition.onDisappear?.(this.screen);
  }

  override onBackPress(): boolean {
    return this.definition.onBack?.(this.screen) ?? false;
  }

  override render() {
    const { view: View, theme } = this.definition;
    const view = <View {...this.screen} />;
    return theme ? <ThemeProvider theme={theme}>{view}</ThemeProvider> : view;
  }
}

/**
 * Makes the container of a screen. Model, delegate and top bar are built in this order, each from what stands
 * before it; everything subscribed through `eventBus` and `observer` ends with the screen.
 */
export function defineScreen<
  Name extends ScreenName,
  Factory extends MakesNavigator = ScreenFactory<ParamsOf<Name>>,
  Model extends ObservableScreen = ObservableScreen,
  Delegate = undefined,
>(
  definition: ScreenDefinition<Name, ParamsOf<Name>, Factory, Model, Delegate> & Needed<Model, Delegate>,
): ContainerClass<Name> {
  const { styles, title, topBar } = definition as unknown as ScreenDefinition<
    ScreenName,
    object,
    ScreenFactory,
    ObservableScreen,
    unknown
  >;
  const prepared = prepare(definition);
  return class extends DefinedContainer {
    static displayName = definition.name;

    static options({ passProps }: { passProps: ShownProps }): NavigationOptions {
      const options =
        passProps.theme === Theme.LIGHT ? styles.SCREEN_FULL_LIGHT_STYLES : styles.SCREEN_FULL_DARK_STYLES;
      // The system closes a swiped screen without asking it.
      return prepared.onBack ? { ...options, popGesture: false } : options;
    }

    constructor(props: ScreenProps) {
      super(props, prepared);
      const { observableScreen, navigatorDelegate } = this.screen;
      if (topBar) observableScreen.topBar = topBar(this.screen);
      else if (title) {
        const back = createBackButton(() => navigatorDelegate.dismissScreen());
        observableScreen.topBar =
          typeof title === "function"
            ? new ObservableTitleTopBar(() => title(this.screen), back)
            : new ObservableTitleTopBar("", back, null, false, 0, title);
      }
    }

    override onThemeChanged(theme: Theme): void {
      this.screen.navigatorDelegate.mergeOptions(
        theme === Theme.LIGHT ? styles.SCREEN_LIGHT_STYLES_ONLY : styles.SCREEN_DARK_STYLES_ONLY,
      );
    }
  };
}

/** Makes the container of a light box. Its options come from the screen that opens it. */
export function defineLightBox<
  Name extends ScreenName,
  Factory extends MakesNavigator = ScreenFactory<ParamsOf<Name>>,
  Model extends ObservableScreen = ObservableScreen,
  Delegate = undefined,
>(
  definition: Definition<Name, ParamsOf<Name>, Factory, Model, Delegate> & Needed<Model, Delegate>,
): ContainerClass<Name> {
  const prepared = prepare(definition);
  return class extends DefinedContainer {
    static displayName = definition.name;

    static options({ passProps }: { passProps: ShownProps }): NavigationOptions {
      return passProps.styles?.[passProps.theme === Theme.LIGHT ? "light" : "dark"] ?? {};
    }

    constructor(props: ScreenProps) {
      super(props, prepared);
      this.observableLightBox = props.observableLightBox;
    }

    override onThemeChanged(theme: Theme): void {
      const { styles } = this.props;
      this.screen.navigatorDelegate.mergeOptions(
        (theme === Theme.LIGHT ? styles?.light : styles?.dark) ?? {},
      );
    }
  };
}
