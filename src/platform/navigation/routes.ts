/**
 * The tree of what is open, in the shape React Navigation keeps it. At the root: one stack or the tabs, then
 * modals (each a stack) and light boxes, the last in front. Routes carry only the id of their component.
 */
export interface Route {
  key: string;
  name: string;
  params?: { id: string };
  state?: RouteState;
}

export interface RouteState {
  index?: number;
  routes: Route[];
  history?: { type: "route"; key: string }[];
}

export const RouteName = {
  SCREEN: "screen",
  STACK: "stack",
  TABS: "tabs",
  MODAL: "modal",
  LIGHT_BOX: "lightBox",
} as const;

export const tabName = (index: number) => `tab${index}`;

export const screenRoute = (id: string): Route => ({ key: id, name: RouteName.SCREEN, params: { id } });

/** A stack names its first screen, and has no state of its own before it is drawn. */
export const stackRoute = (name: string, id: string): Route => ({
  key: `${name}-${id}`,
  name,
  params: { id },
});

export const isLightBox = (route: Route) => route.name === RouteName.LIGHT_BOX;

const activeRoute = (state: RouteState) => state.routes[state.index ?? state.routes.length - 1];

export function frontId(route: Route | undefined): string | undefined {
  const inner = route?.state && activeRoute(route.state);
  return inner ? frontId(inner) : route?.params?.id;
}

/** The page in front with the light boxes over it: those a person sees. */
export function shownIds(root: RouteState): string[] {
  const page = root.routes.findLast((route) => !isLightBox(route));
  return [frontId(page), ...root.routes.filter(isLightBox).map(frontId)].filter((id) => id !== undefined);
}

export function allIds(state: RouteState): string[] {
  return state.routes.flatMap((route) =>
    route.state ? allIds(route.state) : route.params ? [route.params.id] : [],
  );
}

export function withRoutes(state: RouteState, routes: Route[]): RouteState {
  return { ...state, routes, index: routes.length - 1 };
}

/**
 * React Navigation tells only of navigators that it has drawn. A layer that was set a moment ago holds what it was
 * set with, or its screens would count as closed.
 */
export function withUndrawn(drawn: RouteState, set: RouteState | undefined): RouteState {
  const getState = ({ key }: Route) => set?.routes.find((route) => route.key === key)?.state;
  if (drawn.routes.every((route) => route.state || !getState(route))) return drawn;
  return {
    ...drawn,
    routes: drawn.routes.map((route) => ({ ...route, state: route.state ?? getState(route) })),
  };
}

const isLeaf = (route: Route) => route.name === RouteName.SCREEN || isLightBox(route);

const holds = (state: RouteState, id: string) =>
  state.routes.some((route) => route.name === RouteName.SCREEN && route.params?.id === id);

/** The tree with the stack that holds the component changed; the same tree when no stack holds it. */
export function changeStack(
  state: RouteState,
  id: string | undefined,
  change: (routes: Route[]) => Route[],
): RouteState {
  if (id === undefined) return state;
  if (holds(state, id)) return withRoutes(state, change(state.routes));
  let changed = false;
  const routes = state.routes.map((route) => {
    if (isLeaf(route)) return route;
    const before = route.state ?? { routes: route.params ? [screenRoute(route.params.id)] : [] };
    const inner = changeStack(before, id, change);
    if (inner === before) return route;
    changed = true;
    return { ...route, state: inner };
  });
  return changed ? { ...state, routes } : state;
}

/** A modal or light box closes as a whole; the last screen of the root stays, as something must be shown. */
export function without(root: RouteState, id: string): RouteState {
  const layer = root.routes.findIndex(
    (route, index) => index > 0 && allIds({ routes: [route] }).every((inner) => inner === id),
  );
  if (layer > 0)
    return withRoutes(
      root,
      root.routes.filter((_, index) => index !== layer),
    );
  return changeStack(root, id, (routes) =>
    routes.length > 1 ? routes.filter((route) => route.params?.id !== id) : routes,
  );
}

/** The root as it was set: nothing lies over it, and each of its stacks is at its first screen. */
export function bareRoot(root: RouteState): RouteState {
  const bare = ({ state, ...route }: Route): Route => {
    if (!state) return route;
    const isTabs = route.name === RouteName.TABS;
    const inner = isTabs
      ? { ...state, routes: state.routes.map(bare) }
      : withRoutes(state, state.routes.slice(0, 1));
    return { ...route, state: inner };
  };
  return withRoutes(root, root.routes.slice(0, 1).map(bare));
}

/** How often "back" can be pressed before the root is reached. */
export function depthOf(root: RouteState): number {
  const stackDepth = (route: Route): number => {
    if (!route.state) return 0;
    const inner = activeRoute(route.state);
    return inner?.state ? stackDepth(inner) : route.state.routes.length - 1;
  };
  return root.routes.reduce((sum, route) => sum + stackDepth(route), root.routes.length - 1);
}
