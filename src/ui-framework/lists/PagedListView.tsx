import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { type FlatListProps, RefreshControl, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { LoadingLines } from "../controls/LoadingLines";
import { StateView, type StateViewAction } from "../controls/StateView";
import { paint } from "../styles/paint";
import type { PagedList } from "./PagedList";
import { PageFlatList } from "./pageScrolling";

/** A `PagedList`, or as much of one as a list has that comes whole. */
export interface ShownList<Item>
  extends Pick<PagedList<Item>, "items" | "fetchState" | "getKey">,
    Partial<Pick<PagedList<Item>, "fetchMore" | "refresh" | "isRefreshing" | "isOutdated">> {
  retry(): void;
}

type OwnedProps =
  | "data"
  | "keyExtractor"
  | "onEndReached"
  | "onRefresh"
  | "refreshControl"
  | "refreshing"
  | `List${"Header" | "Empty" | "Footer"}Component`;

interface Props<Item> extends Omit<FlatListProps<Item>, OwnedProps> {
  list: ShownList<Item>;
  /** The rows, where the header shows some of the items itself. */
  data?: readonly Item[];
  header?: ReactElement;
  /** What follows the items, while there is nothing else to tell there. */
  footer?: ReactElement;
  /** What stands where the source has nothing. */
  empty: ReactElement | undefined;
  /** It is read from the device, so a failure is not for want of a connection. */
  isLocal?: boolean;
  /** The list is only a part of the screen: waiting and failure are small cards. */
  isCompact?: boolean;
  errorTestID?: string;
  /** What else the learner can do when the first page does not come. */
  wayOut?: StateViewAction;
  /** Lets the learner pull the list. It starts the list anew, and whatever else the screen shows. */
  onRefresh?(): void;
  /** Where more has to be tried again than the page that did not come. */
  onRetry?(): void;
}

/** A list with all its states, which asks for the next page when its end comes near. */
export const PagedListView = observer(function PagedListView<Item>(props: Props<Item>) {
  const {
    list,
    data,
    header,
    footer,
    empty,
    isLocal,
    isCompact,
    errorTestID,
    wayOut,
    onRefresh,
    onRetry,
    ...flat
  } = props;
  const { items, fetchState, isOutdated, isRefreshing = false } = list;
  const hasItems = Boolean(items?.length);
  const hasFailed = fetchState === ActivityState.ERROR;
  const renderState = (isCard: boolean | undefined) => (
    <StateView
      testID={hasFailed ? errorTestID : undefined}
      state={hasFailed ? fetchState : ActivityState.ACTIVE}
      isLocal={isLocal}
      isCompact={isCard}
      wayOut={wayOut}
      onAction={() => (onRetry ?? list.retry)()}
    />
  );
  // A failure is told where the learner looks: of a first page at the top, of a later one at the end.
  const failure = hasItems && hasFailed ? <View style={styles.failure}>{renderState(true)}</View> : undefined;
  const top = isOutdated ? failure : undefined;
  return (
    <PageFlatList
      // The number of columns cannot change in a living list.
      key={flat.numColumns}
      keyboardShouldPersistTaps="handled"
      {...flat}
      data={data ?? items ?? []}
      keyExtractor={list.getKey}
      contentContainerStyle={[styles.content, flat.contentContainerStyle]}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={isRefreshing}
            tintColor={paint.accent}
            onRefresh={() => list.refresh?.(onRefresh)}
          />
        ) : undefined
      }
      onEndReached={list.fetchMore}
      ListHeaderComponent={
        top || header ? (
          <>
            {top}
            {header}
          </>
        ) : undefined
      }
      ListEmptyComponent={hasItems ? undefined : items && !hasFailed ? empty : renderState(isCompact)}
      ListFooterComponent={
        hasItems && fetchState === ActivityState.ACTIVE ? (
          <View style={styles.more}>
            <LoadingLines />
          </View>
        ) : isOutdated ? undefined : (
          (failure ?? (hasItems ? footer : undefined))
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { alignItems: "center", padding: 16 },
  failure: { paddingVertical: 8 },
});
