/*
 * Wires up the word book picker. It makes the screen model, builds the list delegate from the
 * event bus, two stores and the model's list state, and starts the loading on mount. The view
 * hands that same list state to WordBookSelect together with the opener's params, so
 * categoryListState is where the delegate's work and the drawn list meet.
 */
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ObservableSelectWordBookScreen } from "./ObservableSelectWordBookScreen";
import { WordBookSelect } from "./WordBookSelect";
import type { WordBookSelectParams } from "./WordBookSelectParams";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_BOOK_SELECT_CONTAINER]: WordBookSelectParams;
  }
}

export const WordBookSelectContainer = defineLightBox({
  name: ScreenName.WORD_BOOK_SELECT_CONTAINER,
  model: () => new ObservableSelectWordBookScreen(),
  delegate: ({ eventBus, observableScreen, rootStore }) => {
    const { setStore, categoryStore } = rootStore;
    return new CategoryListDelegate(eventBus, setStore, categoryStore, observableScreen.categoryListState);
  },
  onMount: ({ screenDelegate }) => {
    screenDelegate.autoUpdateDueAndNewCounts();
    // No limit is passed, so how many word books come at first is up to the delegate.
    screenDelegate.prepareAndFetch(VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_NAME_ASC);
  },
  view: (screen) => {
    const { screenLayout } = screen.observableScreen;
    // The params are spread before `screenLayout` and `state`, so a param of either name couldn't
    // replace the screen's own.
    return (
      <SheetFrame
        {...toLightBoxViewProps(screen)}
        testID={ScreenName.WORD_BOOK_SELECT_CONTAINER}
        label={strings.Choose_wordbook}
      >
        <WordBookSelect
          {...screen.passedProps}
          screenLayout={screenLayout}
          state={screen.observableScreen.categoryListState}
        />
      </SheetFrame>
    );
  },
});
