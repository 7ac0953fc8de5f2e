import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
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
  refresh(): void;
}

const GAP = 12;

/** Word books of the public library, side by side. */
export const PublicSetList = observer(function PublicSetList(props: Props) {
  const { testID, theme, screenLayout, state, showSetDetail } = props;
  const margin = screenLayout.width >= 768 ? 32 : 16;
  const columns = Math.max(2, Math.floor(screenLayout.width / 220));
  const width = (screenLayout.width - 2 * margin - (columns - 1) * GAP) / columns;
  return (
    <PagedListView
      testID={testID}
      theme={theme}
      list={state}
      numColumns={columns}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
      onRefresh={props.refresh}
      header={props.header}
      empty={props.empty}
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
