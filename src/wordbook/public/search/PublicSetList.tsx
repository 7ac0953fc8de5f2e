import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { FlatList, StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { BookCover } from "../../library/BookCover";
import { ShelfCard } from "../../library/ShelfCard";
import { publicStrings } from "../publicStrings";
import type { PublicSet } from "./createPublicLists";
import type { ObservablePublicListState } from "./ObservablePublicListState";

interface Props {
  testID: string;
  theme: Theme;
  screenLayout: Layout;
  state: ObservablePublicListState<PublicSet>;
  header?: ReactElement;
  empty: ReactElement;
  showSetDetail(publicSet: PublicSet): void;
  fetchMore(): void;
  refresh(): void;
}

const GAP = 12;

/** Word books of the public library, side by side. */
export const PublicSetList = observer(function PublicSetList(props: Props) {
  const { testID, theme, screenLayout, state, showSetDetail } = props;
  const margin = screenLayout.width >= 768 ? 32 : 16;
  const columns = Math.max(2, Math.floor(screenLayout.width / 220));
  const width = (screenLayout.width - 2 * margin - (columns - 1) * GAP) / columns;
  const hasFailed = state.searchState === ActivityState.ERROR;
  return (
    <FlatList
      key={columns}
      testID={testID}
      data={state.list ?? []}
      numColumns={columns}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
      refreshing={state.isRefreshing}
      onRefresh={props.refresh}
      onEndReached={props.fetchMore}
      ListHeaderComponent={props.header}
      ListEmptyComponent={
        state.list ? (
          props.empty
        ) : (
          <StateView theme={theme} kind={hasFailed ? "error" : "loading"} onAction={props.refresh} />
        )
      }
      renderItem={({ item }) => (
        <ShelfCard
          testID={`VIEW_DETAIL_BTN_BY_SET_TITLE_${item.name}`}
          theme={theme}
          width={width}
          title={item.name}
          note={item.phraseCount ? formatString(publicStrings.wordCount, item.phraseCount) : undefined}
          onPress={() => showSetDetail(item)}
        >
          <BookCover image={item.image} name={item.name} width={width} height={Math.round(width * 0.62)} />
        </ShelfCard>
      )}
    />
  );
});

const styles = StyleSheet.create({
  row: { gap: GAP },
  list: { flexGrow: 1, gap: 20, paddingTop: 12, paddingBottom: 32 },
});
