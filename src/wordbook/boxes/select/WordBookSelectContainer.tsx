import type { IObservableValue } from "mobx";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import type { PracticeSkill } from "../../library/skills";
import { boxStrings } from "../boxStrings";
import { ObservableSelectWordBookScreen } from "./ObservableSelectWordBookScreen";
import { WordBookSelect } from "./WordBookSelect";

export interface WordBookSelectParams {
  /** Empty for none. */
  selectedCategoryName: string;
  /** Gets an empty name for all word books. Whoever opened the light box closes it. */
  selectCategory(categoryName: string, categoryImage?: string, isAllWb?: boolean): void;
  /** Offers to create a word book. */
  createCategory?(): void;
  /** The skill whose reviews are counted; without one, or for a mix of skills, words are. */
  typeGame?: IObservableValue<PracticeSkill>;
  isMixGame?: boolean;
  /** Offers all word books together. */
  isShowAllWb?: boolean;
  isAllWb?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_BOOK_SELECT_CONTAINER]: WordBookSelectParams;
  }
}

export const WordBookSelectContainer = defineLightBox({
  name: ScreenName.WORD_BOOK_SELECT_CONTAINER,
  model: ({ componentId }) => new ObservableSelectWordBookScreen(componentId),
  delegate: ({ props, eventBus, observableScreen }) => {
    const { setStore, categoryStore } = props.rootStore;
    return new CategoryListDelegate(eventBus, setStore, categoryStore, observableScreen.categoryListState);
  },
  onMount: ({ screenDelegate }) => {
    screenDelegate.autoUpdateDueAndNewCounts();
    screenDelegate.prepareAndFetch(VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_NAME_ASC);
  },
  view: (screen) => (
    <SheetFrame
      {...toLightBoxViewProps(screen)}
      testID={ScreenName.WORD_BOOK_SELECT_CONTAINER}
      label={boxStrings.chooseWordBook}
    >
      {(theme, screenLayout) => (
        <WordBookSelect
          {...screen.passedProps}
          theme={theme}
          screenLayout={screenLayout}
          state={screen.observableScreen.categoryListState}
        />
      )}
    </SheetFrame>
  ),
});
