import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

/** Lets the learner choose the order of a list. */
export function showSortMenu<SortType extends string>(
  navigatorDelegate: NavigatorDelegate,
  testID: string,
  sortMap: Readonly<Partial<Record<SortType, { alias: string }>>>,
  selectedSortType: SortType,
  onSelect: (sortType: SortType) => void,
): void {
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
          onPress: () => {
            onSelect(sortType);
            navigatorDelegate.dismissLightBox();
          },
        },
      ]),
    ),
  });
}
