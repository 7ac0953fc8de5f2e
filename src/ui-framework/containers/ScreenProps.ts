import type { Theme } from "@/core/enums/Theme";
import type { Services } from "@/core/store/ServiceRegistry";
import type { NavigationOptions } from "@/platform/navigation";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import type { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import type { GetLinkYt } from "../root/getLinkYt";
import type { ShowGlobalTrans } from "../root/showGlobalTrans";

declare module "@/core/store/ServiceRegistry" {
  interface Services {
    observableScreenRegistry: ObservableScreenRegistry;
    observableLightBox: ObservableLightBox;
  }
}

/** A light and a dark variant of the same options. */
export interface ThemedOptions {
  light: NavigationOptions;
  dark: NavigationOptions;
}

/** How a screen was opened. */
export type ScreenType = "screen" | "modal" | "lightBox";

/** What the opener of a screen hands it, through `NavigatorDelegate` or `RootScreenDelegate`. */
export interface ShownProps<Passed = object> {
  theme: Theme;
  screenType: ScreenType;
  passedProps: Passed;
  /** Options of a light box, from the screen that opens it. */
  styles?: ThemedOptions;
}

/** What every container receives. */
export interface ScreenProps<Passed = object> extends ShownProps<Passed>, Services {
  componentId: string;
  showGlobalTrans: ShowGlobalTrans;
  closeGlobalTrans(): void;
  getLinkYt: GetLinkYt;
}
