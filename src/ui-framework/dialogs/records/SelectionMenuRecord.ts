import type { StyleProp, ViewStyle } from "react-native";
import type { Theme } from "@/core/enums/Theme";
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
  desc?: string;
  /** "selectSet" shows flags before the labels and the marks after them. */
  type?: string;
  leftButton?: DialogButtonRecord;
  rightButton?: DialogButtonRecord;
  /** That of the screen below, where it has its own. */
  theme?: Theme;
  /** Moves or pads the menu. */
  boxContainer?: StyleProp<ViewStyle>;
  /** Runs once the menu is gone, whatever closed it. */
  onClose?(): void;
}

declare module "../../models/ObservableLightBox" {
  interface LightBoxRecords {
    selectionMenu: SelectionMenuRecord;
  }
}
