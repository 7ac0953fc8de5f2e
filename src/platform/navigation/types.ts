import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";

/** A picture, or the name of a view registered with `registerView`, which draws itself in `color` and `size`. */
export type NavigationIcon = ImageSourcePropType | string;

export type Orientation = "portrait" | "landscape";

export interface StatusBarOptions {
  /** The colour of the clock and signs, not of what lies behind them. */
  style?: "light" | "dark";
  visible?: boolean;
}

export interface BottomTabsOptions {
  visible?: boolean;
  animate?: boolean;
  drawBehind?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  /** Of the tabs that are not selected. */
  iconColor?: string;
  /** Of the selected tab, if not its own. */
  selectedColor?: string;
  titleDisplayMode?: "alwaysShow" | "alwaysHide";
  /** The least width of a window in which labels stand beside their icons. */
  wideFrom?: number;
  /** Merging it selects the tab. */
  currentTabIndex?: number;
}

export interface BottomTabOptions {
  testID?: string;
  /** A function, when it changes with the language. `Navigation.refreshOptions()` asks it again. */
  text?: string | (() => string);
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
  /** Asked when the screen is opened, and again after `Navigation.refreshOptions()`. */
  getOptions?(): NavigationOptions;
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
  /** The phone's or browser's back button while this component is in front; true keeps it open. */
  onBackPress?(): boolean;
}
