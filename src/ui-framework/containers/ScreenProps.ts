import type { Theme } from "@/core/enums/Theme";
import type { Services } from "@/core/store/ServiceRegistry";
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

/** How a screen was opened. */
export type ScreenType = "screen" | "modal" | "lightBox";

/** What the opener of a screen hands it, through `NavigatorDelegate` or `RootScreenDelegate`. */
export interface ShownProps<Passed = object> {
  screenType: ScreenType;
  /** That of a screen with a theme of its own, which what it lays over itself takes over. */
  theme?: Theme;
  passedProps: Passed;
}

/** What every container receives. */
export interface ScreenProps<Passed = object> extends ShownProps<Passed>, Services {
  componentId: string;
  showGlobalTrans: ShowGlobalTrans;
  getLinkYt: GetLinkYt;
}
