import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { coverImages } from "../../coverImages";

export class ObservableAddWordBookScreen extends ObservableScreen {
  @observable accessor categoryName = "";
  /** A built-in cover by its id, or the address of a picture. */
  @observable accessor categoryImage = coverImages[0]?.id ?? "";
  @observable accessor isSaving = false;
  /** Another word book has the name. */
  @observable accessor isNameTaken = false;
  /** Of the word book that is edited. Absent: one is created. */
  readonly oldName: string | undefined;

  constructor(category?: { categoryName: string; categoryImage: string | null }) {
    super();
    this.oldName = category?.categoryName;
    if (!category) return;
    this.categoryName = category.categoryName;
    this.categoryImage = category.categoryImage ?? "";
  }
}
