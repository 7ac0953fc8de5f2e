import { observable } from "mobx";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSelectImage extends ObservableScreen {
  /** The text that pictures are looked for with. */
  @observable accessor term: string;
  /** The addresses of the pictures found so far. */
  readonly photosFromStore = new PagedList<string>((address) => address);

  constructor(term: string) {
    super();
    this.term = term;
  }
}
