import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { getListMargin, isWide } from "@/core/theme/measures";
import { PagedListView, type ShownList } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";

interface Props<Item> {
  testID?: string;
  screenLayout: Layout;
  list: ShownList<Item>;
  /** It is read from the device, so a failure is not for want of a connection. */
  isLocal?: boolean;
  /** How many stand side by side: when not given, two where there is room. */
  columns?: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** What stands where there is nothing. */
  empty: ReactElement;
  renderItem(item: Item): ReactElement;
}

/** A list with all its states. */
export function VideoGrid<Item>({
  testID = "VIDEO_LIST",
  screenLayout,
  columns,
  renderItem,
  ...shared
}: Props<Item>) {
  const hasColumns = isWide(screenLayout.width);
  const count = columns ?? (hasColumns ? 2 : 1);
  const cell = count > 1 ? ({ width: `${100 / count}%`, paddingHorizontal: GAP / 2 } as const) : undefined;
  return (
    <PagedListView
      {...shared}
      testID={testID}
      errorTestID="ERROR"
      numColumns={count}
      columnWrapperStyle={count > 1 ? styles.row : undefined}
      contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(screenLayout.width) }]}
      renderItem={({ item }) => <View style={cell}>{renderItem(item)}</View>}
    />
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 32 },
  row: { marginHorizontal: -GAP / 2 },
});
