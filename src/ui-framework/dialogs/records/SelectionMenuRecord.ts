import type { DialogButtonRecord } from "./DialogButtonRecord";
import type { SelectionMenuItemRecord } from "./SelectionMenuItemRecord";

type Key = string | number | null | undefined;

/** A list of which one value is chosen. */
export interface SelectionMenuRecord {
  testID?: string;
  /** The rows in their order. */
  items: ReadonlyMap<Key, SelectionMenuItemRecord>;
  /** The keys of the rows that are marked. */
  selectedIds: readonly Key[];
  title?: string;
  /** Says what is chosen, where the title doesn't. */
  desc?: string;
  /** For what is not among the rows. */
  buttons?: readonly DialogButtonRecord[];
  /** Runs once the menu is gone, whatever closed it. */
  onClose?(): void;
}

declare module "../../models/ObservableLightBox" {
  interface LightBoxRecords {
    selectionMenu: SelectionMenuRecord;
  }
}
