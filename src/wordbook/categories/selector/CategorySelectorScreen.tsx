import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { countTerms } from "../../library/countTerms";
import { categoryStrings } from "../categoryStrings";
import type { CategoryFormDelegate } from "./CategoryFormDelegate";
import { CategoryOption } from "./CategoryOption";
import type { ObservableCategorySelectorScreen } from "./CategorySelectorScreenDelegate";

interface Props {
  observableScreen: ObservableCategorySelectorScreen;
  formDelegate: CategoryFormDelegate;
  /** Where all word books together are a choice. */
  selectAll?(): void;
}

export const CategorySelectorScreen = observer(function CategorySelectorScreen(props: Props) {
  const { observableScreen, formDelegate, selectAll } = props;
  const { screenLayout, screenName, categoryFormState } = observableScreen;
  const { suggestions, categories, categoryName, searchInput } = categoryFormState;
  const margin = { marginHorizontal: getPageMargin(screenLayout.width) };
  return (
    <Screen testID={screenName} observableScreen={observableScreen}>
      <TextField
        testID="CATEGORY_SEARCH_INPUT"
        icon="search"
        label={categoryStrings.findWordBook}
        placeholder={categoryStrings.findWordBook}
        hidesLabel
        autoCorrect={false}
        value={searchInput}
        onChangeText={formDelegate.handleInputChange}
        style={[styles.search, margin]}
      />
      {categories ? (
        <FlatList
          data={suggestions}
          extraData={categoryName}
          keyExtractor={(category) => category.categoryName}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.list, margin]}
          ListHeaderComponent={
            selectAll && !searchInput ? (
              <CategoryOption
                testID="ALL_CATEGORIES_BTN"
                icon="layers"
                text={strings.All_categories}
                onPress={selectAll}
              />
            ) : undefined
          }
          ListEmptyComponent={
            <StateView
              kind="empty"
              isCompact
              text={searchInput ? strings.noResultFound : categoryStrings.noWordBooks}
            />
          }
          renderItem={({ item }) => (
            <CategoryOption
              testID={`SELECT_BTN_BY_CATEGORY_NAME_${item.categoryName}`}
              cover={item.categoryImage}
              text={item.categoryName}
              note={countTerms(item.totalCount)}
              isSelected={item.categoryName === categoryName}
              onPress={() => formDelegate.selectCategory(item.categoryName, item.categoryImage)}
            />
          )}
        />
      ) : (
        <StateView
          state={categoryFormState.fetchSuggestionsState.get()}
          isLocal
          onAction={formDelegate.fetchSuggestions}
        />
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  search: { marginVertical: 12 },
  list: { paddingBottom: 24 },
});
