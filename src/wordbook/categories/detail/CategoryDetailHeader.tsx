/*
 * Draws the search field, the filter and sort buttons and a row of chips above a list of terms. It
 * holds no state: what it shows comes from the observable screen, and presses and typed text go to
 * the screen delegate, whose changes to the model make the observers draw again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { categoryStrings } from "../categoryStrings";
import { statusFilters, toStatus } from "../terms/vocabularyFilters";
import type {
  CategoryDetailScreenDelegate,
  ObservableCategoryDetailScreen,
} from "./CategoryDetailScreenDelegate";

interface Props {
  observableScreen: ObservableCategoryDetailScreen;
  screenDelegate: CategoryDetailScreenDelegate;
}

/** Narrows the list below it: by a text, and by how far the words have come. */
export const CategoryDetailHeader = observer(function CategoryDetailHeader(props: Props) {
  const { observableScreen, screenDelegate } = props;
  // A filter that toStatus turns into a status is taken to be in statusFilters already; adding it
  // again would repeat a key in the row. Another filter is put in front, so that there is a chip
  // to mark as selected.
  const { selectedVocabularyFilter } = observableScreen;
  // What was chosen in the menu of all filters comes first, where it is seen.
  const filters = toStatus(selectedVocabularyFilter)
    ? statusFilters
    : [selectedVocabularyFilter, ...statusFilters];
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <BookSearch {...props} />
        <IconButton
          testID="SHOW_VOCABULARY_FILTER_MENU_BTN"
          icon="filter"
          label={categoryStrings.filter}
          onPress={screenDelegate.showVocabularyFilterMenu}
        />
        <IconButton
          testID="SHOW_VOCABULARY_SORT_MENU_BTN"
          icon="sort"
          label={strings.Sort_by}
          onPress={screenDelegate.showVocabularySortMenu}
        />
      </View>
      <ChipRow>
        {filters.map((filter) => (
          <Chip
            key={filter}
            testID={`FILTER_BTN_BY_VOCABULARY_STATUS_${filter}`}
            text={categoryStrings[filter]}
            isSelected={filter === selectedVocabularyFilter}
            onPress={() => screenDelegate.selectFilter(filter)}
          />
        ))}
      </ChipRow>
    </View>
  );
});

/** On its own, since each letter draws it again. */
const BookSearch = observer(function BookSearch({ observableScreen, screenDelegate }: Props) {
  // The value is the model's text as it was typed. A space at its end stays in the field, while
  // the delegate trims the text that it searches for.
  return (
    <SearchField
      testID="CATEGORY_DETAIL_SEARCH_INPUT"
      label={strings.placeholder_search}
      value={observableScreen.textSearch}
      onChangeText={screenDelegate.onChangeSearchText}
      style={styles.field}
    />
  );
});

const styles = StyleSheet.create({
  header: { gap: 12, paddingVertical: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 4, paddingLeft: 16, paddingRight: 8 },
  field: { flex: 1 },
});
