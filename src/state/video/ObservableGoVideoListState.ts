import { type ObservableMap, observable } from "mobx";
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { ObservableGoVideo } from "./ObservableGoVideo";
import type { ObservableVideoSet } from "./ObservableVideoSet";

/** A paged list of videos of the catalogue. */
export class ObservableGoVideoListState extends PagedList<ObservableGoVideo> {
  /** The category whose results are shown by a search that was made category by category. */
  @observable accessor catId = "";
  @observable accessor categoriesFilterLayout: { catId: string; total: number }[] = [];

  /** @param videoInfoList takes the watched videos as play lists show them, where a screen needs both. */
  constructor(readonly videoInfoList?: ObservableMap<string, ObservableVideoSet>) {
    super(({ _id }) => _id);
  }

  /** By id. */
  get videoList() {
    return this.byKey;
  }
}
