import { mergeDeep } from "./mergeDeep";
import {
  allIds,
  bareRoot,
  changeStack,
  depthOf,
  frontId,
  isLightBox,
  type Route,
  RouteName,
  type RouteState,
  screenRoute,
  shownIds,
  stackRoute,
  tabName,
  without,
  withRoutes,
} from "./routes";
import type {
  AnyComponent,
  ComponentEvents,
  ComponentLayout,
  LoadScreen,
  NavigationOptions,
  RegisteredScreen,
  TabsLayout,
} from "./types";

/** Two taps within this time open one screen. */
const DOUBLE_TAP_MS = 600;

const NONE: NavigationOptions = {};

interface OpenComponent {
  id: string;
  name: string;
  passProps: object;
  screen?: RegisteredScreen;
  /** What its opener and the screen itself have set, over those that the screen is registered with. */
  ownOptions: NavigationOptions;
  options: NavigationOptions;
  /** Who asked for which screen, and when. */
  tap?: { opener: string; name: string; time: number };
}

/** The id is valid at once, also for closing what is still loading. */
export interface Opening {
  id: string;
  shown: Promise<void>;
}

type TabFailureListener = (failure: unknown, retry: () => void) => void;

interface Host {
  getState(): RouteState;
  setState(state: RouteState): void;
}

const isPromise = <T>(value: T | Promise<T>): value is Promise<T> => value instanceof Promise;

class NavigationService {
  #loaders = new Map<string, LoadScreen>();
  #screens = new Map<string, RegisteredScreen>();
  #views = new Map<string, AnyComponent>();
  #registerMissing: ((name: string) => void) | undefined;
  #onTabFailure: TabFailureListener | undefined;

  #open = new Map<string, OpenComponent>();
  #events = new Map<string, ComponentEvents>();
  #shown = new Set<string>();
  #tabs: TabsLayout | undefined;
  #wantedTab = 0;
  #hiddenTabs: readonly number[] = [];

  #defaults: NavigationOptions = {};
  #merged = new Map<string, NavigationOptions>();

  #host: Host | undefined;
  #state: RouteState | undefined;
  #listeners = new Set<() => void>();
  #count = 0;
  #loading = new Set<string>();

  /** The function runs when the screen is first opened, so start-up does not grow with the number of screens. */
  registerComponent(name: string, load: LoadScreen): void {
    this.#loaders.set(name, load);
    this.#screens.delete(name);
  }

  /** Fetches the code of a screen that must open at once, or without a connection. */
  async preload(name: string): Promise<void> {
    const screen = this.#screens.get(name) ?? (await this.#loaders.get(name)?.());
    if (screen) this.#screens.set(name, screen);
  }

  /** Views that options name, such as the one in the top bar. */
  registerView(name: string, view: AnyComponent): void {
    this.#views.set(name, view);
  }

  getView(name: string | undefined): AnyComponent | undefined {
    return name === undefined ? undefined : this.#views.get(name);
  }

  /** Called with a name that is not registered, so that it can be registered now. */
  setLazyComponentRegistrator(register: (name: string) => void): void {
    this.#registerMissing = register;
  }

  /** Called when the chosen tab's code cannot be loaded: nobody waits for a tab, as its opener does for a screen. */
  setTabFailureListener(listener: TabFailureListener): void {
    this.#onTabFailure = listener;
  }

  setDefaultOptions(options: NavigationOptions): void {
    this.#defaults = options;
    this.#optionsChanged();
  }

  /** Merges options into a component or the tabs. `bottomTabs.currentTabIndex` selects that tab. */
  mergeOptions(id: string, options: NavigationOptions): void {
    const { currentTabIndex, ...bottomTabs } = options.bottomTabs ?? {};
    const kept = options.bottomTabs ? { ...options, bottomTabs } : options;
    const component = this.#open.get(id);
    if (component) {
      component.ownOptions = mergeDeep(component.ownOptions, kept);
      component.options = mergeDeep(component.options, kept);
    } else if (this.#tabs?.id === id) this.#tabs.options = mergeDeep(this.#tabs.options, kept);
    this.#optionsChanged(id);
    if (currentTabIndex !== undefined) this.#chooseTab(currentTabIndex);
  }

  /** Asks every open screen for its options again, as when the theme has changed. */
  refreshOptions(): void {
    for (const component of this.#open.values())
      component.options = mergeDeep(component.screen?.getOptions?.(), component.ownOptions);
    this.#optionsChanged();
  }

  /** Replaces everything but open light boxes, which their openers close. */
  async setRoot(root: { stack: ComponentLayout } | { bottomTabs: TabsLayout }): Promise<void> {
    this.cancelOpening();
    const isTabs = "bottomTabs" in root;
    const layouts = isTabs ? root.bottomTabs.children.map((child) => child.component) : [root.stack];
    const components = layouts.map((layout) => this.#create(layout));
    const first = isTabs ? (root.bottomTabs.options?.bottomTabs?.currentTabIndex ?? 0) : 0;
    const front = components[first];
    if (!front) throw new Error(`There is no tab ${first}`);
    this.#loading.add(front.id);
    // The first tab is drawn from the start, whichever is in front: it serves the whole app.
    for (const component of new Set([front, components[0] ?? front])) {
      const ready = this.#load(component);
      if (isPromise(ready)) await ready;
    }
    if (!this.#loading.delete(front.id)) return;

    this.#hiddenTabs = [];
    this.#tabs = isTabs ? { ...root.bottomTabs } : undefined;
    if (this.#tabs) this.#merged.delete(this.#tabs.id);
    for (const component of components) this.#open.set(component.id, component);
    const route: Route = isTabs
      ? {
          key: `tabs-${front.id}`,
          name: RouteName.TABS,
          state: {
            index: first,
            routes: components.map(({ id }, index) => stackRoute(tabName(index), id)),
          },
        }
      : stackRoute(RouteName.STACK, front.id);
    this.#apply(withRoutes(this.#current, [route, ...this.#current.routes.filter(isLightBox)]));
    if (isTabs) void this.#loadHiddenTabs(root.bottomTabs, components);
  }

  /** Pushes on the stack of the given component, or on the one in front when that component is gone. */
  push(from: string, layout: ComponentLayout): Opening {
    return this.#show(layout, from, (state, id) =>
      changeStack(state, this.#pageOf(from), (routes) => [...routes, screenRoute(id)]),
    );
  }

  /** Puts a screen in the place of another. Nothing opens when that one was closed in the meantime. */
  replace(replaced: string, layout: ComponentLayout): Opening {
    const tap = this.#open.get(replaced)?.tap;
    return this.#show(layout, undefined, (state, id) => {
      const component = this.#open.get(id);
      // A second tap on what opened the one must not open it over the other.
      if (component) component.tap = tap;
      return changeStack(state, replaced, (routes) =>
        routes.map((route) => (route.params?.id === replaced ? screenRoute(id) : route)),
      );
    });
  }

  /** Replaces the whole stack of the given component by one screen. */
  setStackRoot(from: string, layout: ComponentLayout): Opening {
    return this.#show(layout, from, (state, id) =>
      changeStack(state, this.#pageOf(from), () => [screenRoute(id)]),
    );
  }

  showModal(layout: ComponentLayout, from?: string): Opening {
    return this.#show(layout, from, (state, id) =>
      withRoutes(state, [...state.routes, stackRoute(RouteName.MODAL, id)]),
    );
  }

  /**
   * Shows a component over everything, also over modals; what lies below stays visible. It takes the place of one of
   * its name that is still loading, as nothing has kept the learner from tapping again.
   */
  showLightBox(layout: ComponentLayout): Opening {
    for (const id of this.#loading) if (this.#open.get(id)?.name === layout.name) this.#loading.delete(id);
    return this.#show(layout, undefined, (state, id) =>
      withRoutes(state, [...state.routes, { key: id, name: RouteName.LIGHT_BOX, params: { id } }]),
    );
  }

  /** Closes a component where it was shown: in its stack, as a modal or as a light box. */
  dismiss(id: string): void {
    if (!this.#loading.delete(id) && this.isOpen(id)) this.#apply(without(this.#current, id));
  }

  popToRoot(from: string): void {
    this.#apply(changeStack(this.#current, this.#pageOf(from), (routes) => routes.slice(0, 1)));
  }

  /** Closes all that was opened from the root. */
  closeAll(): void {
    this.cancelOpening();
    if (this.hasRoot()) this.#apply(bareRoot(this.#current));
  }

  /** Whether there is something below the component to go back to. */
  canDismiss(id: string): boolean {
    return !allIds(without(this.#current, id)).includes(id);
  }

  /** At once for a component that is not open. */
  whenClosed(id: string, then: () => void): void {
    const check = () => {
      if (this.isOpen(id)) return;
      unsubscribe();
      then();
    };
    const unsubscribe = this.subscribe(check);
    check();
  }

  isOpen(id: string): boolean {
    return allIds(this.#current).includes(id);
  }

  get frontLightBoxId(): string | undefined {
    return frontId(this.#current.routes.findLast(isLightBox));
  }

  get depth(): number {
    return depthOf(this.#current);
  }

  /** What a back button does: asks the component in front, then closes it. False on the root. */
  goBack(): boolean {
    const front = frontId(this.#current.routes.at(-1));
    if (front === undefined) return false;
    if (this.#events.get(front)?.onBackPress?.()) return true;
    if (this.depth === 0) return false;
    this.dismiss(front);
    return true;
  }

  /** Screens that are still loading no longer open: the page that asked for them is being replaced. */
  cancelOpening(): void {
    this.#loading.clear();
  }

  /** Lets a component hear of its events until the returned function is called. */
  bindComponent(component: ComponentEvents, id: string): () => void {
    this.#events.set(id, component);
    return () => {
      if (this.#events.get(id) === component) this.#events.delete(id);
    };
  }

  // What the views below read.

  subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  hasRoot = (): boolean => this.#state !== undefined;

  getState = (): RouteState | undefined => this.#state;

  getComponent(id: string): OpenComponent | undefined {
    return this.#open.get(id);
  }

  getTabs = (): TabsLayout | undefined => this.#tabs;

  /** The positions of the tabs that are ready to be built before they are opened. */
  getHiddenTabs = (): readonly number[] => this.#hiddenTabs;

  /** The options in force: the component's own over the defaults. The same object until one of them changes. */
  getOptions(id: string): NavigationOptions {
    const known = this.#merged.get(id);
    if (known) return known;
    const merged = mergeDeep(this.#defaults, this.getOwnOptions(id));
    this.#merged.set(id, merged);
    return merged;
  }

  getOwnOptions(id: string): NavigationOptions {
    return this.#open.get(id)?.options ?? (this.#tabs?.id === id ? this.#tabs.options : undefined) ?? NONE;
  }

  attach(host: Host): () => void {
    this.#host = host;
    this.settle();
    return () => {
      if (this.#host === host) this.#host = undefined;
    };
  }

  /** Tells components that they came into view or left it, and forgets those that are gone. */
  settle(): void {
    this.#state = this.#current;
    const shown = new Set(shownIds(this.#current));
    for (const id of [...this.#shown]) if (!shown.has(id)) this.disappear(id);
    for (const id of shown) {
      const component = this.#events.get(id);
      // What has not been drawn yet hears of it then: the state changes once more.
      if (!component || this.#shown.has(id)) continue;
      this.#shown.add(id);
      component.componentDidAppear?.();
    }
    const open = new Set(allIds(this.#current));
    for (const id of this.#open.keys()) {
      if (open.has(id) || this.#loading.has(id)) continue;
      this.#open.delete(id);
      this.#merged.delete(id);
    }
    this.#notify();
  }

  /** Also called by the view while it unmounts, so that a component hears of it before it is taken apart. */
  disappear(id: string): void {
    if (this.#shown.delete(id)) this.#events.get(id)?.componentDidDisappear?.();
  }

  get #current(): RouteState {
    return this.#host?.getState() ?? this.#state ?? { routes: [] };
  }

  /** The screen in front, whatever light boxes lie over it. */
  get pageId(): string | undefined {
    return frontId(this.#current.routes.findLast((route) => !isLightBox(route)));
  }

  /** Light boxes and closed screens have no stack; what they open belongs to the page in front. */
  #pageOf(id: string): string | undefined {
    const isLightBoxId = this.#current.routes.some((route) => isLightBox(route) && route.params?.id === id);
    return this.isOpen(id) && !isLightBoxId ? id : this.pageId;
  }

  #apply(state: RouteState): void {
    if (state === this.#current) return;
    if (this.#host) this.#host.setState(state);
    else {
      this.#state = state;
      this.#notify();
    }
  }

  #notify(): void {
    for (const listener of [...this.#listeners]) listener();
  }

  #optionsChanged(id?: string): void {
    if (id === undefined) this.#merged.clear();
    else this.#merged.delete(id);
    this.#notify();
  }

  #create(layout: ComponentLayout, opener?: string): OpenComponent {
    return {
      id: `component${++this.#count}`,
      name: layout.name,
      passProps: layout.passProps ?? {},
      ownOptions: layout.options ?? {},
      options: layout.options ?? {},
      tap: opener === undefined ? undefined : { opener, name: layout.name, time: Date.now() },
    };
  }

  #load(component: OpenComponent): void | Promise<void> {
    if (component.screen) return;
    const { name, id } = component;
    const finish = (screen: RegisteredScreen) => {
      this.#screens.set(name, screen);
      component.screen = screen;
      component.options = mergeDeep(screen.getOptions?.(), component.ownOptions);
      this.#merged.delete(id);
    };
    if (!this.#loaders.has(name)) this.#registerMissing?.(name);
    const load = this.#loaders.get(name);
    if (!load) throw new Error(`No screen is registered under "${name}"`);
    const loaded = this.#screens.get(name) ?? load();
    return isPromise(loaded) ? loaded.then(finish) : finish(loaded);
  }

  #show(
    layout: ComponentLayout,
    opener: string | undefined,
    place: (state: RouteState, id: string) => RouteState,
  ): Opening {
    const isDoubleTap = ({ id, tap }: OpenComponent) =>
      tap !== undefined &&
      tap.opener === opener &&
      tap.name === layout.name &&
      // However slow the connection, what is still loading opens once.
      (this.#loading.has(id) || (this.pageId === id && Date.now() - tap.time < DOUBLE_TAP_MS));
    const twin = [...this.#open.values()].find(isDoubleTap);
    if (twin) return { id: twin.id, shown: Promise.resolve() };
    const component = this.#create(layout, opener);
    const { id } = component;
    this.#open.set(id, component);
    this.#loading.add(id);
    const open = async () => {
      try {
        const ready = this.#load(component);
        if (isPromise(ready)) await ready;
        if (this.#loading.has(id)) this.#apply(place(this.#current, id));
      } catch (failure) {
        // Nobody misses what was closed while it was loading.
        if (this.#loading.has(id)) throw failure;
      } finally {
        this.#loading.delete(id);
        if (!this.isOpen(id)) this.#open.delete(id);
      }
    };
    return { id, shown: open() };
  }

  /** After the first screen, which does not wait for them. One that cannot be loaded now is loaded when it is opened. */
  async #loadHiddenTabs({ children }: TabsLayout, components: readonly OpenComponent[]): Promise<void> {
    for (const [index, component] of components.entries()) {
      if (!children[index]?.options?.bottomTab?.startsHidden) continue;
      // A browser's few connections go to the requests of the tab in front.
      await new Promise((resolve) => setTimeout(resolve));
      try {
        await this.#load(component);
      } catch {
        continue;
      }
      if (!this.#open.has(component.id)) return;
      this.#hiddenTabs = [...this.#hiddenTabs, index];
      this.#notify();
    }
  }

  #chooseTab(index: number): void {
    this.#wantedTab = index;
    this.#selectTab(index).catch((failure) => {
      if (this.#wantedTab === index) this.#onTabFailure?.(failure, () => this.#chooseTab(index));
    });
  }

  async #selectTab(index: number): Promise<void> {
    const tabs = this.#current.routes[0];
    const stack = tabs?.state?.routes[index];
    if (tabs?.name !== RouteName.TABS || !tabs.state || !stack) return;
    const root = this.#open.get(frontId(stack) ?? "");
    const ready = root && this.#load(root);
    if (isPromise(ready)) {
      await ready;
      return this.#wantedTab === index ? this.#selectTab(index) : undefined;
    }
    const state = { ...tabs.state, index, history: [{ type: "route" as const, key: stack.key }] };
    this.#apply({
      ...this.#current,
      routes: [{ ...tabs, state }, ...this.#current.routes.slice(1)],
    });
  }
}

/** Everything the app opens, closes and draws around its screens. */
export const Navigation = new NavigationService();
