/*
 * Keeps the typed text, the found pictures and the picked ids, and derives the chosen pictures
 * from the last two.
 */
import { computed, observable, observableRef } from "mobx";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FoundImage } from "./ImageSearchSaga";

export class ObservableImageSelectorScreen extends ObservableScreen {
  @observable accessor input: string;
  readonly images = new PagedList<FoundImage>(({ id }) => String(id));
  /**
   * Assign a new set for each change; additions to the present one are not observed.
   */
  @observableRef accessor selectedIds: ReadonlySet<number> = new Set();

  constructor(input = "") {
    super();
    this.input = input;
  }

  @computed get selectedImages(): readonly FoundImage[] {
    return (this.images.items ?? []).filter(({ id }) => this.selectedIds.has(id));
  }
}
