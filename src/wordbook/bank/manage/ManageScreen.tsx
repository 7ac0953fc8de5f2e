/*
 * Lays out the management screen from top to bottom: the bar for status and sorting, a row for
 * automatic archiving, the list and the bulk action bar. Presses go to the screen delegate, which
 * changes the observable model, and the observer then renders again from that model. The list and
 * the bulk bar receive the full props because they read the same stores and delegates themselves.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { RefreshNotice } from "../lists/RefreshNotice";
import { CategoryBulkActionBar } from "./CategoryBulkActionBar";
import { CategoryList } from "./CategoryList";
import { ManageBar } from "./ManageBar";
import { ManageScreenIds as Ids } from "./ManageScreenIds";
import type { ManageScreenProps } from "./ManageScreenProps";

export const ManageScreen = observer(function ManageScreen(props: ManageScreenProps) {
  const { themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { screen } = screenDelegate;
  // The automatic archiving row depends on two of these: it appears for word books with the
  // archived status selected, and not for clip books.
  const { screenLayout, categoryListState, isClipbank, selectedVocabularyStatus } = observableScreen;
  // The refresh notice is left out during selection, but its flag is not reset, so a pending
  // notice can appear once the mode ends.
  return (
    <Screen testID={Ids.SCREEN} observableScreen={observableScreen}>
      <ManageBar
        theme={theme}
        selectedVocabularyStatus={selectedVocabularyStatus}
        selectStatus={screen.selectStatus}
        showCategorySortMenu={screen.showCategorySortMenu}
      />
      {!isClipbank && selectedVocabularyStatus === VocabularyStatus.ARCHIVED ? (
        <RowCard theme={theme} style={styles.autoArchive}>
          <SectionRow
            testID={Ids.AUTO_ARCHIVE_BTN}
            theme={theme}
            screenLayout={screenLayout}
            icon="archive"
            leftText={strings.Auto_Archive}
            showArrow
            onPress={screen.setUpAutoArchive}
          />
        </RowCard>
      ) : null}
      <View style={styles.list}>
        <CategoryList {...props} />
        {categoryListState.isSelectionModeOn.get() ? null : (
          <RefreshNotice
            shouldShowRefreshNotice={categoryListState.shouldShowRefreshNotice}
            refresh={screen.refresh}
          />
        )}
      </View>
      <CategoryBulkActionBar {...props} />
    </Screen>
  );
});

/**
 * The list takes the height that is left, which keeps the bulk bar below it.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  autoArchive: { marginHorizontal: 16, marginBottom: 12 },
});
