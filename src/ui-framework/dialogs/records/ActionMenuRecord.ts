import type { ActionMenuItemRecord } from "./ActionMenuItemRecord";

export interface ActionMenuRecord {
  testID?: string;
  title?: string;
  /** Names the thing that the actions are for, where the title doesn't. */
  desc?: string;
  items: readonly ActionMenuItemRecord[];
  /** Runs once the menu is gone, whatever closed it. */
  onClose?(): void;
}

declare module "../../models/ObservableLightBox" {
  interface LightBoxRecords {
    actionMenu: ActionMenuRecord;
  }
}
