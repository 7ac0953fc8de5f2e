import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import { StateView } from "@/ui-framework/controls/StateView";
import type { ShelfDelegate } from "./LibraryShelf";

interface Props {
  delegate: ShelfDelegate;
  isCompact?: boolean;
}

/** Says that the items are still awaited, or that they could not be loaded. Else it draws nothing. */
export const ShelfState = observer(function ShelfState({ delegate, isCompact }: Props) {
  const { items, loading, isLocal, load } = delegate;
  const state = loading?.state ?? ActivityState.INACTIVE;
  if (items && state !== ActivityState.ERROR) return null;
  return (
    <StateView testID="SHELF_STATE" state={state} isLocal={isLocal} isCompact={isCompact} onAction={load} />
  );
});
