import type { IObservableValue } from "mobx";
import type { PracticeSkill } from "../../library/skills";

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
  isShowAllCategories?: boolean;
  isAllWb?: boolean;
}
