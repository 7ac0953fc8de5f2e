import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { PagedListView, type ShownList } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";

interface Props<Item> {
  testID?: string;
  theme: Theme;
  screenLayout: Layout;
  list: ShownList<Item>;
  /** It is read from the device, so a failure is not for want of a connection. */
  isLocal?: boolean;
  header?: ReactElement;
  /** What stands where there is nothing. */
  empty: ReactElement;
  renderItem(item: Item): ReactElement;
}

/** A list with all its states, in two columns where there is room. */
export function VideoGrid<Item>({ testID = "VIDEO_LIST", screenLayout, renderItem, ...shared }: Props<Item>) {
  const isWide = screenLayout.width >= 768;
  return (
    <PagedListView
      {...shared}
      testID={testID}
      errorTestID="ERROR"
      numColumns={isWide ? 2 : 1}
      contentContainerStyle={[styles.content, { paddingHorizontal: isWide ? 32 : 16 }]}
      renderItem={({ item }) => <View style={isWide ? styles.half : undefined}>{renderItem(item)}</View>}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
});
