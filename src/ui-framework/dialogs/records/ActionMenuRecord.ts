import type { StyleProp, ViewStyle } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { ActionMenuItemRecord } from "./ActionMenuItemRecord";

export interface ActionMenuRecord {
  testID?: string;
  title?: string;
  /** For a menu over a screen that has a theme of its own. */
  theme?: Theme;
  items: readonly ActionMenuItemRecord[];
  /** Added to the style of the list. */
  styles?: StyleProp<ViewStyle>;
  /** Runs once the menu is gone, whatever closed it. */
  onClose?(): void;
}

declare module "../../models/ObservableLightBox" {
  interface LightBoxRecords {
    actionMenu: ActionMenuRecord;
  }
}
