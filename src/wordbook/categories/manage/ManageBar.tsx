/*
 * Shows a chip for each entry of statusFilters and a button that opens the sort menu. It keeps no
 * state: the selected status comes in as a prop and touches go out through the callbacks, so a
 * touched chip looks selected only once the parent passes the new status back.
 */
import { StyleSheet, View } from "react-native";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { categoryStrings } from "../categoryStrings";
import { statusFilters } from "../terms/vocabularyFilters";

interface Props {
  /**
   * Compared with the status of each chip; a value that is not among statusFilters leaves them all
   * unselected.
   */
  selectedVocabularyStatus: VocabularyStatus;
  selectStatus(status: VocabularyStatus): void;
  showCategorySortMenu(): void;
}

/** Says which words the list counts, and orders it. */
export function ManageBar({ selectedVocabularyStatus, selectStatus, showCategorySortMenu }: Props) {
  return (
    <View style={styles.bar}>
      <ChipRow>
        {statusFilters.map((status) => (
          <Chip
            key={status}
            testID={`FILTER_BTN_BY_VOCABULARY_STATUS_${status}`}
            text={categoryStrings[status]}
            isSelected={status === selectedVocabularyStatus}
            onPress={() => selectStatus(status)}
          />
        ))}
      </ChipRow>
      <IconButton
        testID="SHOW_CATEGORY_SORT_MENU_BTN"
        icon="sliders"
        label={strings.Sort_by}
        onPress={showCategorySortMenu}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", paddingVertical: 8, paddingRight: 8 },
});
