/*
 * Opens a selection menu with one entry for each sort type in `sortMap`, marking the current one.
 * A press reports the type to `onSelect` and then closes the menu.
 */
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

interface SortMenu<SortType extends string> {
  testID: string;
  /** In the order in which they are offered. */
  sortMap: Readonly<Partial<Record<SortType, { alias: string }>>>;
  selectedSortType: SortType;
  onSelect(sortType: SortType): void;
}

/** Lets the learner choose the order of a list. */
export function showSortMenu<SortType extends string>(
  navigatorDelegate: NavigatorDelegate,
  { testID, sortMap, selectedSortType, onSelect }: SortMenu<SortType>,
): void {
  // The cast also claims that each alias is a key of `strings`. The parameter type says only
  // `string`, so the compiler does not check this for callers.
  const entries = Object.entries(sortMap) as [SortType, { alias: keyof typeof strings }][];
  navigatorDelegate.showSelectionMenu({
    testID,
    title: strings.Sort_by,
    selectedIds: [selectedSortType],
    items: new Map(
      entries.map(([sortType, { alias }]) => [
        sortType,
        {
          testID: `SORT_BTN_BY_SORT_TYPE_${sortType}`,
          text: strings[alias],
          // Also runs for the type that is already selected, so `onSelect` may get the current
          // value again.
          onPress: () => {
            onSelect(sortType);
            navigatorDelegate.dismissLightBox();
          },
        },
      ]),
    ),
  });
}
