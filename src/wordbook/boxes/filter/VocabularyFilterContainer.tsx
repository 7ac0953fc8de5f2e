/*
 * A filter sheet that offers its chips according to a flag in the global store. The delegate works
 * out the offered filters, keeps the choice in an observable box and passes each new choice to
 * onSelect. The view takes the theme from the frame and spreads the whole delegate into
 * FilterChips, which reads the box itself and calls toggle on a tap.
 */
import { type IObservableValue, observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { bankStrings } from "../../bank/bankStrings";
import { type VocabularyFilter, vocabularyFilters } from "../../bank/terms/vocabularyFilters";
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

export const VocabularyFilterContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_VOCABULARY_FILTER,
  delegate: ({ props, passedProps: { selectedVocabularyFilterList, onSelect } }) => {
    const selected = observable.box(selectedVocabularyFilterList, { deep: false });
    // Read while the delegate is built, so `offered` is a plain list and not a live one: with the
    // flag off DELETED is left out, with it on the whole of vocabularyFilters is offered.
    const { deletedCardsMode } = props.rootStore.globalVarStore;
    return {
      selected,
      offered: vocabularyFilters.filter((filter) => deletedCardsMode || filter !== VocabularyStatus.DELETED),
      // The box is set before onSelect runs, so the chips already stand on the new choice when the
      // opener hears of it.
      toggle: (filter: VocabularyFilter) => {
        const filters = toggleFilter(selected.get(), filter);
        runInAction(() => selected.set(filters));
        onSelect(filters);
      },
    };
  },
  view: (screen) => (
    <SheetFrame
      {...toLightBoxViewProps(screen)}
      testID={ScreenName.LIGHT_BOX_VOCABULARY_FILTER}
      label={screen.passedProps.title}
    >
      {(theme) => (
        <>
          <DefaultText role="heading" kind="heading" style={{ color: getPalette(theme).text }}>
            {screen.passedProps.title}
          </DefaultText>
          <FilterChips theme={theme} {...screen.screenDelegate} />
        </>
      )}
    </SheetFrame>
  ),
});

/**
 * `selected` is the box and not the list in it. Unwrapping it in the caller would move the
 * tracking there, and the chips would get a plain list.
 */
interface Props {
  theme: Theme;
  offered: Filters;
  selected: IObservableValue<Filters>;
  toggle(filter: VocabularyFilter): void;
}

/**
 * Being an observer, this component tracks the box through the `selected.get()` in its own render.
 * A tap thus redraws the chips even though the heading beside them doesn't read the box.
 */
const FilterChips = observer(function FilterChips({ theme, offered, selected, toggle }: Props) {
  return (
    <View style={styles.chips}>
      {offered.map((filter) => (
        <Chip
          key={filter}
          testID={`FILTER_BTN_BY_VOCABULARY_STATUS_${filter}`}
          theme={theme}
          role="checkbox"
          text={bankStrings[filter]}
          isSelected={selected.get().includes(filter)}
          onPress={() => toggle(filter)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingVertical: 16 },
});
