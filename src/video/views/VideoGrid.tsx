import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";

interface Props<Item> {
  testID?: string;
  theme: Theme;
  screenLayout: Layout;
  /** Null while nothing is loaded. */
  items: readonly Item[] | null;
  fetchState: ActivityState;
  header?: ReactElement;
  /** What stands where there is nothing. */
  empty: ReactElement;
  getKey(item: Item): string;
  renderItem(item: Item): ReactElement;
  onRetry(): void;
  /** For lists that come in pages. */
  onMore?(): void;
}

/** A list with all its states, in two columns where there is room. */
export function VideoGrid<Item>(props: Props<Item>) {
  const { theme, items, fetchState, onRetry } = props;
  const isWide = props.screenLayout.width >= 768;
  const hasFailed = fetchState === ActivityState.ERROR;
  return (
    <FlatList
      // The number of columns cannot change in a living list.
      key={isWide ? "wide" : "narrow"}
      testID={props.testID ?? "VIDEO_LIST"}
      data={items ?? []}
      numColumns={isWide ? 2 : 1}
      keyExtractor={props.getKey}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingHorizontal: isWide ? 32 : 16 }]}
      ListHeaderComponent={props.header}
      renderItem={({ item }) => (
        <View style={isWide ? styles.half : undefined}>{props.renderItem(item)}</View>
      )}
      onEndReached={props.onMore}
      ListEmptyComponent={
        hasFailed ? (
          <StateView testID="ERROR" theme={theme} kind="error" onAction={onRetry} />
        ) : items ? (
          props.empty
        ) : (
          <StateView theme={theme} kind="loading" />
        )
      }
      ListFooterComponent={
        !items?.length ? undefined : fetchState === ActivityState.ACTIVE ? (
          <View style={styles.more}>
            <LoadingLines />
          </View>
        ) : hasFailed ? (
          <StateView theme={theme} kind="error" isCompact onAction={onRetry} />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
  more: { alignItems: "center", padding: 16 },
});
