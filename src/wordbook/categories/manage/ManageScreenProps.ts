/*
 * Types what the views of the book list receive: the open screen with its model, its delegates and
 * the factory for further ones.
 */
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { CategoryScreenFactory } from "../CategoryScreenFactory";
import type { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import type { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import type { ManageScreenDelegate } from "./ManageScreenDelegate";
import type { ObservableManageScreen } from "./ObservableManageScreen";

/**
 * The keys have to match the object returned by the container's delegate callback.
 */
interface Delegates {
  screen: ManageScreenDelegate;
  selection: CategorySelectionDelegate;
  bulkMenu: CategoryBulkActionMenuDelegate;
}

export type ManageScreenProps = OpenScreen<object, ObservableManageScreen, Delegates, CategoryScreenFactory>;
