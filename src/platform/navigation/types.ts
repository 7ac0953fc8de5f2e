import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";

/** A picture, or the name of a view registered with `registerView`, which draws itself in `color` and `size`. */
export type NavigationIcon = ImageSourcePropType | string;

export interface NavigationButton {
  id: string;
  text: string;
  testID?: string;
  color?: string;
  disabled?: boolean;
}

export type Orientation = "portrait" | "landscape";

export interface StatusBarOptions {
  /** The colour of the clock and signs, not of what lies behind them. */
  style?: "light" | "dark";
  visible?: boolean;
  /** Without effect where the top bar reaches behind the status bar, which it does on all current systems. */
  backgroundColor?: string;
  drawBehind?: boolean;
}

export interface TopBarOptions {
  visible?: boolean;
  animate?: boolean;
  noBorder?: boolean;
  elevation?: number;
  testID?: string;
  background?: { color?: string };
  backButton?: { visible?: boolean; color?: string; testID?: string; accessibilityLabel?: string };
  leftButtons?: NavigationButton[];
  rightButtons?: NavigationButton[];
  title?: {
    text?: string;
    color?: string;
    fontFamily?: string;
    alignment?: "center" | "fill";
    /** A view registered with `registerView`, drawn in place of the title. */
    component?: { name: string; alignment?: "center" | "fill"; passProps?: object };
  };
  screenName?: string;
  styles?: object;
}

export interface BottomTabsOptions {
  visible?: boolean;
  animate?: boolean;
  drawBehind?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  /** Of the tabs that are not selected. */
  iconColor?: string;
  titleDisplayMode?: "alwaysShow" | "alwaysHide";
  /** The least width of a window in which labels stand beside their icons. */
  wideFrom?: number;
  /** Merging it selects the tab. */
  currentTabIndex?: number;
}

export interface BottomTabOptions {
  testID?: string;
  text?: string;
  fontFamily?: string;
  icon?: NavigationIcon;
  selectedIcon?: NavigationIcon;
  iconColor?: string;
  selectedIconColor?: string;
  textColor?: string;
  selectedTextColor?: string;
  /** The tab is built soon after the first one, and not only when it is opened. */
  startsHidden?: boolean;
}

export interface NavigationOptions {
  statusBar?: StatusBarOptions;
  topBar?: TopBarOptions;
  bottomTabs?: BottomTabsOptions;
  bottomTab?: BottomTabOptions;
  layout?: { orientation?: Orientation[]; componentBackgroundColor?: string };
  /** When true, touches beside a light box's content stay in the light box. */
  overlay?: { interceptTouchOutside?: boolean };
  /** Whether a swipe from the edge closes the screen. */
  popGesture?: boolean;
  /** Points that are added to the room made for the keyboard. */
  keyboardOffset?: number;
}

// biome-ignore lint/suspicious/noExplicitAny: each screen types its own properties; the registry only passes them on
export type AnyComponent = ComponentType<any>;

export interface RegisteredScreen {
  component: AnyComponent;
  /** The options the screen opens with, made from the properties it is shown with. */
  options?(shown: { componentId: string; passProps: object }): NavigationOptions;
}

export type LoadScreen = () => RegisteredScreen | Promise<RegisteredScreen>;

/** What to show: a registered name, its properties and options that apply to this showing only. */
export interface ComponentLayout {
  name: string;
  passProps?: object;
  options?: NavigationOptions;
}

export interface TabsLayout {
  id: string;
  children: { component: ComponentLayout; options: NavigationOptions }[];
  options?: NavigationOptions;
}

/** What a bound component may implement to hear of its own showing. */
export interface ComponentEvents {
  componentDidAppear?(): void;
  componentDidDisappear?(): void;
  navigationButtonPressed?(event: { componentId: string; buttonId: string }): void;
  /** The phone's or browser's back button while this component is in front; true keeps it open. */
  onBackPress?(): boolean;
}
