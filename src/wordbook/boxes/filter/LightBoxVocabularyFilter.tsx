/*
 * Shows a sheet of filter chips and reports the new choice after each tap. The delegate puts the
 * passed list into an observable box; a tap runs toggleFilter on the box's content, stores the
 * result and hands the same list to onSelect. The view reads the box for each chip, so the open
 * sheet follows its own box and not later changes on the opener's side.
 */
import { observable, runInAction } from "mobx";
import { ScrollView, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../../categories/categoryStrings";
import { type VocabularyFilter, vocabularyFilters } from "../../categories/terms/vocabularyFilters";
import { toggleFilter } from "./toggleFilter";

type Filters = readonly VocabularyFilter[];

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_VOCABULARY_FILTER]: {
      selectedVocabularyFilterList: Filters;
      title: string;
      /** Gets the whole choice after every tap. */
      onSelect(filters: Filters): void;
    };
  }
}

export const LightBoxVocabularyFilterContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_VOCABULARY_FILTER,
  delegate: ({ passedProps: { selectedVocabularyFilterList, onSelect } }) => {
    // With `deep` off the box holds the list by reference and tracks only its replacement. A new
    // choice must therefore be set as a new list; pushing into the old one would redraw nothing.
    const selected = observable.box(selectedVocabularyFilterList, { deep: false });
    return {
      selected,
      // From [DUE_LISTEN_READ], a tap on STARED gives [STARED]; a second tap on STARED leaves
      // nothing over and gives [ALL]. So onSelect doesn't get an empty list from here.
      toggle: (filter: VocabularyFilter) => {
        const filters = toggleFilter(selected.get(), filter);
        runInAction(() => selected.set(filters));
        onSelect(filters);
      },
    };
  },
  view: (screen) => {
    const { text } = usePalette();
    return (
      <SheetFrame
        {...screen}
        testID={ScreenName.LIGHT_BOX_VOCABULARY_FILTER}
        label={screen.passedProps.title}
      >
        <DefaultText role="heading" kind="heading" style={{ color: text }}>
          {screen.passedProps.title}
        </DefaultText>
        <ScrollView contentContainerStyle={styles.chips}>
          {vocabularyFilters.map((filter) => (
            <Chip
              key={filter}
              testID={`FILTER_BTN_BY_VOCABULARY_STATUS_${filter}`}
              role="checkbox"
              text={categoryStrings[filter]}
              isSelected={screen.screenDelegate.selected.get().includes(filter)}
              onPress={() => screen.screenDelegate.toggle(filter)}
            />
          ))}
        </ScrollView>
      </SheetFrame>
    );
  },
});

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingVertical: 16 },
});
