/*
 * Turns a definition into a running screen or light box. The constructor builds the tools, then
 * the model, the delegate and the top bar, each from what came before, and registers the result
 * with navigation and the screen registry. Mounting and unmounting move the screen state and, for
 * a light box, the shared light box state that other containers also write to. Later navigation
 * events reach the definition's handlers through `guard`, and `release` undoes the registrations
 * at the end.
 */
import { runInAction } from "mobx";
import { Component, type FunctionComponent } from "react";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { LightBoxState } from "@/core/enums/LightBoxState";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import type { Theme } from "@/core/enums/Theme";
import { Observer } from "@/core/observer/Observer";
import { reportFailure } from "@/core/utils/reportFailure";
import { type ComponentEvents, Navigation } from "@/platform/navigation";
import { DialogDelegate } from "../delegates/DialogDelegate";
import { ObservableScreen } from "../models/ObservableScreen";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import { registerDevStore } from "../models/registerDevStore";
import { ThemeProvider } from "../styles/ThemeContext";
import { BelowTopBar } from "../top-bar/BelowTopBar";
import { measureScreen } from "./measureScreen";
import { NavigatorDelegate } from "./NavigatorDelegate";
import type { OpenScreen, ScreenTools } from "./OpenScreen";
import type { ScreenProps } from "./ScreenProps";
import { unfinishedContainers } from "./unfinishedContainers";

/** What `defineScreen` and `defineLightBox` have checked. */
export interface ContainerDefinition {
  name: ScreenName;
  model?(screen: ScreenTools): ObservableScreen;
  /**
   * Called while the screen is still being built: `screenDelegate` is undefined in what it
   * receives, and the top bar is not yet set by the container.
   */
  delegate?(screen: OpenScreen): unknown;
  topBar?(screen: OpenScreen): ObservableTopBar;
  topBarID?: string;
  theme?: Theme;
  view: FunctionComponent<OpenScreen>;
  onMount?(screen: OpenScreen): void;
  onUnmount?(screen: OpenScreen): void;
  onAppear?(screen: OpenScreen): void;
  onDisappear?(screen: OpenScreen): void;
  onBack?(screen: OpenScreen): boolean;
  isLightBox?: boolean;
}

interface Props extends ScreenProps {
  definition: ContainerDefinition;
}

/** Every screen and light box: builds what its definition names, and ends it when it closes. */
export class Container extends Component<Props> implements ComponentEvents {
  private readonly screen: OpenScreen;
  private readonly unbind: () => void;

  constructor(props: Props) {
    super(props);
    // The definition is taken out here, so the `props` that a screen sees hold only what it was
    // opened with and the services.
    const { definition, ...screenProps } = props;
    const { name, model, delegate, topBar } = definition;
    const eventBus = props.eventBusFactory.createBus();
    const observer = new Observer();
    const { componentId, screenType, observableLightBox } = props;
    // The definition's own theme wins over the one passed in by the opener. The navigator delegate
    // gets the result and hands it on to the light boxes it opens, so they match this screen.
    const theme = definition.theme ?? props.theme;
    const navigatorDelegate = new NavigatorDelegate(componentId, screenType, observableLightBox, theme);
    const starting: ScreenTools = {
      componentId,
      passedProps: props.passedProps,
      rootStore: props.rootStore,
      eventBus,
      observer,
      navigatorDelegate,
      dialogDelegate: new DialogDelegate(observableLightBox, navigatorDelegate),
      observableLightBox,
      props: screenProps,
    };
    // The model comes first because the delegate and the top bar both receive it. A definition
    // without one still gets a plain `ObservableScreen`, so the code below never has to check for
    // null.
    const observableScreen = model?.(starting) ?? new ObservableScreen();
    observableScreen.componentId = props.componentId;
    observableScreen.screenName = name;
    registerDevStore(name, observableScreen);
    const screenDelegate = delegate?.({ ...starting, observableScreen, screenDelegate: undefined });
    // A new object rather than a change to the one the delegate was given: a delegate that keeps
    // its argument goes on seeing `screenDelegate` as undefined there.
    this.screen = { ...starting, observableScreen, screenDelegate };
    if (topBar) observableScreen.topBar = topBar(this.screen);
    // Before any view observes it: React lets no view change what another one has drawn while it draws.
    measureScreen(observableScreen);

    this.unbind = Navigation.bindComponent(this, props.componentId);
    props.observableScreenRegistry.add(observableScreen);
    if (definition.isLightBox)
      runInAction(() => {
        props.observableLightBox.componentId = props.componentId;
      });
    // React may construct a component and never mount it, and then `componentWillUnmount` does not
    // run. Until `componentDidMount` takes this entry back, it holds the way to undo the
    // registrations made above.
    unfinishedContainers.add(props.componentId, () => this.release());
  }

  override componentDidMount(): void {
    const { componentId, definition, observableLightBox } = this.props;
    unfinishedContainers.forget(componentId);
    // Not run through `guard`, unlike the other handlers: a throw here goes to React, and the
    // state below is then not set to mounted.
    definition.onMount?.(this.screen);
    runInAction(() => {
      this.screen.observableScreen.screenState = ScreenState.MOUNTED;
      if (!definition.isLightBox) return;
      observableLightBox.state = LightBoxState.MOUNTED;
      observableLightBox.mountedIds.add(componentId);
    });
  }

  componentDidAppear(): void {
    const { definition } = this.props;
    this.guard(definition.onAppear);
    if (!definition.isLightBox) RemoteLogger.logScreen(definition.name);
  }

  componentDidDisappear(): void {
    this.guard(this.props.definition.onDisappear);
  }

  /** A screen that fails to answer is closed. */
  onBackPress(): boolean {
    // `guard` gives undefined both when there is no `onBack` and when it threw, and either becomes
    // false.
    return this.guard(this.props.definition.onBack) ?? false;
  }

  override componentWillUnmount(): void {
    this.guard(this.props.definition.onUnmount);
    // Comes after the handler, so `onUnmount` can still use the event bus and the observer. As
    // `guard` catches what it throws, the release runs in either case.
    this.release();
  }

  override render() {
    const { view: View, isLightBox, theme = this.props.theme, topBarID } = this.props.definition;
    const view = <View {...this.screen} />;
    const screen = isLightBox ? (
      view
    ) : (
      <BelowTopBar observableScreen={this.screen.observableScreen} topBarID={topBarID}>
        {view}
      </BelowTopBar>
    );
    // Without a theme from the definition or the props, no provider is added and the view keeps
    // the theme of its surroundings.
    return theme ? <ThemeProvider theme={theme}>{screen}</ThemeProvider> : screen;
  }

  /** These events come from outside the screen's boundary, where a failure would take the whole app down. */
  private guard<Result>(handle: ((screen: OpenScreen) => Result) | undefined): Result | undefined {
    try {
      return handle?.(this.screen);
    } catch (failure) {
      reportFailure(failure, this.props.definition.name);
      return undefined;
    }
  }

  private release(): void {
    const { componentId, observableScreenRegistry, observableLightBox } = this.props;
    const { observableScreen, eventBus, observer } = this.screen;
    runInAction(() => {
      observableScreen.screenState = ScreenState.UNMOUNTED;
      observableScreenRegistry.removeByComponentId(componentId);
      // Does nothing for a plain screen, whose id was never added. With light box "A" closing
      // after "B" took its place, "A" leaves the set here while `componentId` stays "B".
      observableLightBox.mountedIds.delete(componentId);
      // A light box that opened in the meantime keeps its place.
      if (observableLightBox.componentId === componentId) {
        observableLightBox.componentId = null;
        observableLightBox.state = LightBoxState.UNMOUNTED;
      }
    });
    eventBus.unsubscribeAll();
    observer.unsubscribeAll();
    this.unbind();
  }
}
