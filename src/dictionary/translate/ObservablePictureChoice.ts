import { observable, observableRef } from "mobx";

/** The pictures found for a term, and the one that is saved with it. */
export class ObservablePictureChoice {
  @observableRef accessor photosFromStore: readonly string[] = [];
  /** The address of the chosen picture, or an empty text. */
  @observable accessor term = "";
}
